/*
 * Draws the kit's display pieces: text, boxes, icons, badges, alerts, progress bars and images.
 * The functions map lists of sizes, variants and actions to elements and keep no state of their
 * own; only Texts depends on something that can vary, the signature font hook. Badges and Alerts
 * share the `actions` list, so a new action appears in both.
 */
import { Icon, MaterialCommunityIcons } from '#/components/Icon';
import {
  Alert,
  AlertIcon,
  AlertText,
  Badge,
  BadgeIcon,
  BadgeText,
  Box,
  Center,
  Divider,
  Heading,
  HStack,
  Image,
  Progress,
  ProgressFilledTrack,
  Spinner,
  Text,
  VStack,
} from '#/components/kit';
import { useSignatureFont } from '#/components/useSignatureFont';
import { Sample } from './Sample';
import { words } from './words';

/**
 * `as const` keeps the literal types, so an entry the kit's `action` prop does not accept fails
 * type checking.
 */
const actions = ['info', 'success', 'warning', 'error', 'muted'] as const;

/**
 * Headings run from large to small and texts from small to large, each text ending in its size
 * name. The last line repeats the long text so that `isTruncated` has something to cut.
 */
export function Texts() {
  // Used purely as a flag: while it is falsy, the signature sample is drawn in '$body' instead of
  // '$signature'.
  const signatureFont = useSignatureFont();
  return (
    <>
      {(['5xl', '3xl', '2xl', 'xl', 'lg', 'md', 'sm', 'xs'] as const).map(size => (
        <Heading key={size} size={size}>
          {words.car}
        </Heading>
      ))}
      {(['2xs', 'xs', 'sm', 'md', 'lg', 'xl', '2xl'] as const).map(size => (
        <Text key={size} size={size}>
          {`${words.long} ${size}`}
        </Text>
      ))}
      <HStack gap="$3" flexWrap="wrap">
        <Text bold>bold</Text>
        <Text italic>italic</Text>
        <Text underline>underline</Text>
        <Text strikeThrough>strike</Text>
        <Text highlight>highlight</Text>
        <Text fontFamily="$heading">heading</Text>
        <Text fontFamily={signatureFont ? '$signature' : '$body'} fontSize={20}>
          signature
        </Text>
      </HStack>
      <Text isTruncated>{`${words.long} ${words.long}`}</Text>
    </>
  );
}

/**
 * The cast to '1' only quiets the type checker, since the list is typed as plain strings; at run
 * time the real values '0' to '7' are passed. In the second row, flex 1 and 2 split the free width
 * one to two, and `reversed` is there to show the order turned round. The last pair changes
 * direction and width through the `$md-` props.
 */
export function Boxes() {
  return (
    <>
      <HStack gap="$3">
        {['0', '1', '2', '3', '5', '7'].map(shadow => (
          <Center key={shadow} flex={1} h="$12" rounded="$md" bg="$white" shadow={shadow as '1'}>
            <Text>{shadow}</Text>
          </Center>
        ))}
      </HStack>
      <Divider />
      <HStack gap="$2" reversed h="$10">
        <Box flex={1} ps="$4" bg="$blue100">
          <Text>1</Text>
        </Box>
        <Divider orientation="vertical" bg="$grey500" />
        <Box flex={2} ps="$4" bg="$green100">
          <Text>2</Text>
        </Box>
      </HStack>
      <VStack gap="$1" $md-flexDirection="row">
        <Box w="$full" $md-w="50%" h="$4" bg="$teal600" />
        <Box w="50%" h="$4" bg="$orange600" />
      </VStack>
    </>
  );
}

/**
 * Sizes come as named steps and as plain numbers, 3 and 30. `as` swaps the icon family, and `name`
 * must then be one from that family.
 */
export function Icons() {
  return (
    <>
      <Sample name="xs … 3xl, 3, 30">
        {(['xs', 'sm', 'md', 'lg', 'xl', '3xl', 3, 30] as const).map(size => (
          <Icon key={size} name="directions-car" size={size} color="$primary500" />
        ))}
      </Sample>
      <Sample name="MaterialCommunityIcons">
        <Icon as={MaterialCommunityIcons} name="pencil" size="lg" color="$singletonsBlack" />
        <Icon as={MaterialCommunityIcons} name="car-sports" size="lg" />
      </Sample>
    </>
  );
}

/**
 * Two variants by five actions give ten badges. The one after them sets its own colours and shape
 * in place of a variant.
 */
export function Badges() {
  return (
    <>
      {(['solid', 'outline'] as const).map(variant => (
        <Sample key={variant} name={variant}>
          {actions.map(action => (
            <Badge key={action} variant={variant} action={action}>
              <BadgeText>{action}</BadgeText>
              <BadgeIcon name="check" ms="$1" />
            </Badge>
          ))}
        </Sample>
      ))}
      <Badge bg="$red600" rounded="$full" alignSelf="flex-start">
        <BadgeText color="$white">12</BadgeText>
      </Badge>
    </>
  );
}

/**
 * Three variants by five actions give fifteen alerts. `flatMap` puts them in one flat list, so the
 * key joins both parts, as in 'solidinfo'; the action alone would occur three times.
 */
export function Alerts() {
  return (['solid', 'outline', 'accent'] as const).flatMap(variant =>
    actions.map(action => (
      <Alert key={variant + action} variant={variant} action={action}>
        <AlertIcon name="info" me="$3" />
        <AlertText>{words.long}</AlertText>
      </Alert>
    )),
  );
}

/**
 * `step` counts from 0, so the values are 25, 50, 75 and 100. Odd steps, sm and lg, get a blue
 * track; for the others `bg` is undefined, which leaves the default colour.
 */
export function Bars() {
  return (
    <>
      {(['xs', 'sm', 'md', 'lg'] as const).map((size, step) => (
        <Progress key={size} size={size} value={25 * (step + 1)} accessibilityLabel={size}>
          <ProgressFilledTrack bg={step % 2 ? '$blue500' : undefined} />
        </Progress>
      ))}
      <HStack gap="$3">
        <Spinner />
        <Spinner color="$blue600" size="large" />
      </HStack>
    </>
  );
}

/**
 * The picture is 4 by 3, and the last sample's 148 by 111 keeps that ratio (37 times each side),
 * so it fills its box without cropping or distortion.
 */
export function Images() {
  const source = {
    uri: 'data:image/svg+xml,%3Csvg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 3"%3E%3Crect width="4" height="3" fill="%233A88EF"/%3E%3Ccircle cx="2" cy="1.5" r="1" fill="white"/%3E%3C/svg%3E',
  };
  return (
    <HStack gap="$3" alignItems="center">
      <Image source={source} alt={words.car} />
      <Image source={source} alt={words.car} size="xs" />
      <Image source={source} alt={words.car} w={148} h={111} rounded="$md" />
    </HStack>
  );
}
