import { AR } from '../Translations/languages';
import { TranslationManager } from '../Translations/TranslationManager';
import IC_AUCTION_ARABIC_LOTTIE_JSON from './auctionBanner.ar.json';
import IC_AUCTION_LOTTIE_JSON from './auctionBanner.en.json';
import { LottiePlayer } from './LottiePlayer';

/** The picture of the banner that leads to the auctions, in their language. */
export default function BannerAnimation() {
  const { language } = TranslationManager.getInstance();
  return <LottiePlayer source={language === AR ? IC_AUCTION_ARABIC_LOTTIE_JSON : IC_AUCTION_LOTTIE_JSON} />;
}
