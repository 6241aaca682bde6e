import { isRTL } from '#/core/mirror';

export const useIsRTL = () => isRTL;
