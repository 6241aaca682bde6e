import { Box, HStack, Text } from '#/components/kit';
import { Section } from '#/components/Section';
import { SectionTitle } from '#/components/SectionTitle';
import { translate } from '#/core/texts';
import { useIsLargeLayout } from '#/core/windowSize';
import { SpinPhotographyTab } from './SpinPhotographyTab';

/** The Account tab's section that leads to booking a photographer. */
export function SpinPhotographyContainer() {
  const isLarge = useIsLargeLayout();
  return (
    <Section testID="photography-services" shadow="1" gap={isLarge ? '$3' : '$0'} pb={isLarge ? '$4' : '$2'}>
      <HStack alignItems="center" gap="$2">
        <SectionTitle text="photography_service" />
        <Box px="$2" borderRadius="$sm" bg="$green400">
          <Text fontFamily="$heading" fontSize={12} lineHeight={20} fontWeight="$bold" color="$singletons50">
            {translate('new')}
          </Text>
        </Box>
      </HStack>
      <Box flexDirection={isLarge ? 'row' : 'column'}>
        <SpinPhotographyTab />
      </Box>
    </Section>
  );
}
