import type { Picture } from '../Records/Inventory';
import { getScreenWidth } from './window';

export interface GalleryImage {
  url: string;
  height?: number;
  width?: number;
}

/** Of a car's picture across the screen. */
export const PICTURE_HEIGHT = 300;

/** The largest size of each picture that has one. */
export const getImagesFromAlgoliaObj = (pictures: Picture[] = []) =>
  pictures.flatMap(({ original, main, gallerythumb }) => original || main || gallerythumb || []);

/** The same pictures as the carousel's, so that a position there is a position here. */
export const getImagesForGallery = (pictures?: Picture[]): GalleryImage[] =>
  getImagesFromAlgoliaObj(pictures).map(url => ({ url, height: PICTURE_HEIGHT, width: getScreenWidth() }));

export function getImagesForDetailCarousal(pictures: Picture[] | undefined, fallback?: string) {
  const addresses = getImagesFromAlgoliaObj(pictures);
  return addresses.length || !fallback ? addresses : [fallback];
}

type Pictured = { main_picture?: Picture } | undefined;

export const getFirstForBookingListings = (item: Pictured) => item?.main_picture?.original;

export const getFirstForListings = (item: { inventory?: Pictured } | undefined) =>
  getFirstForBookingListings(item?.inventory);
