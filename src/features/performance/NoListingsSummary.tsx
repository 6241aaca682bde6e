import { Center, Text } from '#/components/kit';

/** Covers its parent when there are no figures to show. */
export function NoListingsSummary({ errorText }: { errorText: string }) {
  return (
    <Center
      position="absolute"
      top={0}
      right={0}
      bottom={0}
      left={0}
      p="$4"
      borderRadius="$md"
      bg="$singletonsTransparentWhite"
    >
      <Text fontFamily="$heading" color="$grey1000" textAlign="center">
        {errorText}
      </Text>
    </Center>
  );
}
