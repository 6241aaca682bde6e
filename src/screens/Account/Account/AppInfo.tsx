import { Text } from '#/components/kit';
import { translate } from '#/core/texts';
import { installedVersion } from '#/features/appUpdate/versions';

export function AppInfo() {
  return (
    <Text
      testID="app-info-container"
      fontFamily="$heading"
      variant="caption"
      color="$grey500"
      textAlign="center"
    >
      {`${translate('version')} ${installedVersion}`}
    </Text>
  );
}
