/** The animations and their player come in when the first of them is shown. */
export { default as IC_AUCTION_LOTTIE_JSON } from './auctionBanner.en.json';
export { default as IC_AUCTION_ARABIC_LOTTIE_JSON } from './auctionBanner.ar.json';
export { LottiePlayer } from './LottiePlayer';
