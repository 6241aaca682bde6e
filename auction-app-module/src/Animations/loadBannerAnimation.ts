/** The animation and its player come in when they are first shown. */
export const loadBannerAnimation = () => import('./BannerAnimation');
