import { Text } from '#/components/kit';
import { useFormatMessage } from '#/core/texts';
import { installedVersion } from '#/features/appUpdate/versions';

export function AppInfo() {
  const formatMessage = useFormatMessage();
  return (
    <Text
      testID="app-info-container"
      fontFamily="$heading"
      variant="caption"
      color="$grey500"
      textAlign="center"
    >
      {`${formatMessage('version')} ${installedVersion}`}
    </Text>
  );
}
