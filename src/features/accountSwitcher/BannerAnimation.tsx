import { AR, TranslationManager } from 'auction-app-module';
import {
  IC_AUCTION_ARABIC_LOTTIE_JSON,
  IC_AUCTION_LOTTIE_JSON,
  LottiePlayer,
} from 'auction-app-module/Animations';
import { useTranslation } from 'react-i18next';

/** The banner's picture, in the language of the auctions. */
export default function BannerAnimation() {
  const { i18n } = useTranslation(undefined, { i18n: TranslationManager.getInstance() });
  return (
    <LottiePlayer source={i18n.language === AR ? IC_AUCTION_ARABIC_LOTTIE_JSON : IC_AUCTION_LOTTIE_JSON} />
  );
}
