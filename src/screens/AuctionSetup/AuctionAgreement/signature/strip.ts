import type { Ref } from 'react';
import { STAMP_HEIGHT, stampWidth } from '#/features/auctionAccount';

export interface TypedSignatureHandle {
  /** A PNG as a data URL. */
  takePicture: () => Promise<string>;
}

export interface TypedSignatureProps {
  ref: Ref<TypedSignatureHandle>;
  name: string;
}

/** The signature stands in a strip below the agreement. */
export const STRIP_HEIGHT = 40;

/** A name looks on the screen as it will on the page: only smaller. */
export const stripWidth = (name: string) =>
  (stampWidth({ type: 'type', data: name }) * STRIP_HEIGHT) / STAMP_HEIGHT;
