import { useWindowDimensions } from 'react-native';
import { useIsOnePackageUser, useIsRentalAgentType } from '#/features/session';
import { getScaledListingHeight } from './rowHeights';

const OTHERWISE = 166;

/** The height of a row. */
export function useListingLayout() {
  const isOnePackageUser = useIsOnePackageUser() ?? false;
  const isRentalAgent = useIsRentalAgentType();
  const { fontScale } = useWindowDimensions();
  return getScaledListingHeight(isOnePackageUser, fontScale, isRentalAgent) ?? OTHERWISE;
}
