import { useWindowDimensions } from 'react-native';
import { useIsOnePackageUser, useIsRentalAgentType } from '#/features/session';
import { getScaledListingHeight } from './rowHeights';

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
