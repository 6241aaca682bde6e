import {
  Center,
  Image,
  type ImageProps,
  Radio,
  RadioIcon,
  RadioIndicator,
  Text,
  VStack,
} from '#/components/kit';
import type { AccountType as Kind } from '#/core/vocabulary';

interface AccountTypeProps {
  value: Kind;
  picture: ImageProps['source'];
  title: string;
  description: string;
}

/** One kind of account to choose. */
export function AccountType({ value, picture, title, description }: AccountTypeProps) {
  return (
    <Radio
      value={value}
      testID={`select-account-${value}`}
      justifyContent="space-between"
      gap="$4"
      py="$4"
      borderBottomWidth={1}
      borderColor="$grey200"
    >
      <Center w={48} h={48} borderRadius="$md" bg="$primary50">
        <Image source={picture} alt="" w={25} h={25} contentFit="contain" />
      </Center>
      <VStack flex={1} gap="$1">
        <Text variant="title" fontFamily="$heading" color="$grey1000" textAlign="left">
          {title}
        </Text>
        <Text variant="caption" color="$grey400" textAlign="left">
          {description}
        </Text>
      </VStack>
      <RadioIndicator>
        <RadioIcon />
      </RadioIndicator>
    </Radio>
  );
}
