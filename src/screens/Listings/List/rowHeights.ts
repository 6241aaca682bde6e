import { deviceOS } from '@sellvane/platform/device';
import { useWindowDimensions } from 'react-native';
import { useIsOnePackageUser, useIsRentalAgentType } from '#/features/session';

type Heights = readonly [android: number, ios: number];

/** What a row needs for its lines at the reader's text size. Browsers have one size for all. */
export function getScaledListingHeight(
  isOnePackageUser: boolean,
  fontScale: number,
  isRentalAgent = false,
): number | undefined {
  const [android, ios] = heightsFor(isOnePackageUser, fontScale, isRentalAgent);
  return { android, ios, web: undefined }[deviceOS];
}

function heightsFor(isOnePackageUser: boolean, scale: number, isRentalAgent: boolean): Heights {
  const isSmall = scale > 0.8 && scale < 0.9;
  if (isOnePackageUser) {
    if (isRentalAgent) return [135, 145];
    if (scale > 1.2) return [176, 186];
    if (scale >= 1) return [166, 176];
    return isSmall ? [147, 158] : [152, 162];
  }
  if (scale > 1.2) return [153, 163];
  if (scale >= 1) return [146, 156];
  if (scale < 0.8) return [133, 143];
  return isSmall ? [126, 136] : [130, 140];
}

const checkboxOffsets: readonly [upTo: number, offset: number][] = [
  [126, 15],
  [136, 40],
  [145, 45],
  [156, 52],
  [162, 64],
  [Infinity, 75],
];

/** How far above the lower edge of a row its check box stands. */
export const generateListingLayout = (height: number) => checkboxOffsets.find(([upTo]) => height <= upTo)![1];

/** In browsers. */
const OTHERWISE = { sale: 166, rental: 145 };

/** The height of a row. */
export function useListingLayout() {
  const isOnePackageUser = useIsOnePackageUser() ?? false;
  const isRentalAgent = useIsRentalAgentType();
  const { fontScale } = useWindowDimensions();
  return (
    getScaledListingHeight(isOnePackageUser, fontScale, isRentalAgent) ??
    OTHERWISE[isRentalAgent ? 'rental' : 'sale']
  );
}
