import { directed } from '@sellvane/platform/mirror/directed';
import { Icon } from '#/components/Icon';
import { HStack, Text } from '#/components/kit';

interface EnvFiltersProps {
  title: string;
  selected: string;
}

/** Opens the list of sites and shows the chosen one. */
export function EnvFilters({ title, selected }: EnvFiltersProps) {
  return (
    <HStack minH={56} alignItems="center" gap="$2">
      <Text flex={1} fontFamily="$heading" variant="large">
        {title}
      </Text>
      <Text variant="large">{selected}</Text>
      <Icon name={directed('arrow-forward-ios', 'arrow-back-ios')} />
    </HStack>
  );
}
