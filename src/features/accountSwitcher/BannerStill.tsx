import { AR, TranslationManager } from 'auction-app-module';
import { useTranslation } from 'react-i18next';
import { Center, Image } from '#/components/kit';

/** How the banner's animation begins. */
export function BannerStill() {
  const { i18n } = useTranslation(undefined, { i18n: TranslationManager.getInstance() });
  const picture =
    i18n.language === AR
      ? require('../../../assets/images/auction-banner/ar.png')
      : require('../../../assets/images/auction-banner/en.png');
  return (
    <Center flex={1} bg="$grey900" overflow="hidden">
      <Image source={picture} alt="" w={480} h={60} />
    </Center>
  );
}
