import { Center, HStack, Text } from '#/components/kit';
import { AutoRenewIcon } from '#/features/products/AutoRenewIcon';

/** What a product does by itself, and when. */
export function AutomaticLine({ text, when }: { text: string; when: string }) {
  return (
    <HStack alignItems="flex-start" space="xs">
      {/* Beside the first line, where the text takes two. */}
      <Center h={21}>
        <AutoRenewIcon />
      </Center>
      <Text testID="is-auto-renew-enabled-text" flex={1} lineHeight={21} color="$grey800">
        {`${text} `}
        <Text lineHeight={21} color="$blue600">
          {/* Its last word does not stand alone on a line. */}
          {when.replace(/ (?=\S+$)/, '\u00a0')}
        </Text>
      </Text>
    </HStack>
  );
}
