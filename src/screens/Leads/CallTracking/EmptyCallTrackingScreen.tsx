import { Center, Heading, Image, type ImageProps, Text } from '#/components/kit';
import { useIsLargeLayout } from '#/core/windowSize';

interface EmptyCallTrackingScreenProps {
  imgSrc: ImageProps['source'];
  title: string;
  desc: string;
}

const phone = { picture: { w: 190, h: 140 }, title: 18, desc: 14, lineWidth: 294 };
const wide = { picture: { w: 354, h: 260 }, title: 30, desc: 20, lineWidth: 452 };

/** Says why there are no calls. */
export function EmptyCallTrackingScreen({ imgSrc, title, desc }: EmptyCallTrackingScreenProps) {
  const size = useIsLargeLayout() ? wide : phone;
  return (
    <Center flex={1} px="$4" pb="$16" gap={8}>
      <Image source={imgSrc} contentFit="contain" mb="$4" {...size.picture} />
      <Heading fontSize={size.title} lineHeight={size.title * 1.5} textAlign="center">
        {title}
      </Heading>
      <Text
        fontSize={size.desc}
        lineHeight={size.desc * 1.5}
        maxWidth={size.lineWidth}
        textAlign="center"
        color="$grey600"
      >
        {desc}
      </Text>
    </Center>
  );
}
