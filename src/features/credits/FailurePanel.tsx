import { Icon } from '#/components/Icon';
import { Center, Text, type VStackProps } from '#/components/kit';
import { type TextKey, useFormatMessage } from '#/core/texts';

interface FailurePanelProps extends VStackProps {
  text?: TextKey;
}

/** In a sheet, in place of what a request should have brought. */
export function FailurePanel({ text, ...panel }: FailurePanelProps) {
  const formatMessage = useFormatMessage();
  return (
    <Center role="alert" minH={125} p="$4" gap="$2" borderRadius="$md" bg="$orange100" {...panel}>
      <Icon name="error" size="lg" color="$orange600" />
      <Text variant="large" color="$grey900" textAlign="center">
        {text ? formatMessage(text) : `${formatMessage('oops')}!`}
      </Text>
    </Center>
  );
}
