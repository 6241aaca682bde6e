import { HStack, Image, Text, VStack } from '#/components/kit';
import { IMAGES } from '#/core/images';
import { translate } from '#/core/texts';
import { OP_VAS_HISTORY_PRODUCTS } from '#/core/vocabulary';
import { useSpinPhotography } from '#/features/photography/spinPhotographyState';

const spinPhotographyOptionsArray = [
  {
    id: 'spin-photography-credits-required-photos',
    slug: OP_VAS_HISTORY_PRODUCTS.SPIN_PHOTOGRAPHY,
    text: 'account_screen.spin_photography.required_credits_photos',
  },
  {
    id: 'spin-photography-credits-required-360',
    slug: OP_VAS_HISTORY_PRODUCTS.VIEW360_PHOTOGRAPHY,
    text: 'account_screen.spin_photography.required_credits_360',
  },
] as const;

/** What one car costs, for each kind of picture. */
export function Rates() {
  const { creditsRequired } = useSpinPhotography().photographyCreditsInfo;
  const perCar = translate('account_screen.spin_photography.per_car');
  return (
    <VStack
      minH={90}
      p="$3"
      gap="$3"
      justifyContent="center"
      borderWidth="$1"
      borderColor="$grey100"
      borderRadius="$md"
    >
      {spinPhotographyOptionsArray.map(({ id, slug, text }) => (
        <HStack key={id} alignItems="center" gap="$1">
          <Text testID={id} flex={1} color="$grey800">
            {translate(text)}
          </Text>
          <Image source={IMAGES.COIN_ICON} w={20} h={20} />
          <Text testID={`${id}-credits-value`} variant="caption" color="$grey600">
            <Text fontFamily="$heading" color="$grey1000">
              {creditsRequired[slug]}
            </Text>
            {` (${perCar})`}
          </Text>
        </HStack>
      ))}
    </VStack>
  );
}
