import { isRTL } from '@sellvane/platform/mirror';

export const useIsRTL = () => isRTL;
