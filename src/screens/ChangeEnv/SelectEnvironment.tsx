import { useState } from 'react';
import { Button, ButtonText, HStack, Text, VStack } from '#/components/kit';
import { Options } from '#/components/Options';
import { backOfficeOf, Site, SUPPORTED_ENVS, useSite } from '#/core/site';
import { translate } from '#/core/texts';
import { EnvFilters } from './EnvFilters';
import { useEnvSwitch } from './useEnvSwitch';

const optionOf = (extension: string) => ({ text: extension, key: extension });
const sites = SUPPORTED_ENVS.map(optionOf);

export function SelectEnvironment({ onChangeSuccess }: { onChangeSuccess: () => void }) {
  const { siteExtension } = useSite();
  const [selected, setSelected] = useState(siteExtension);
  const performEnvSwitch = useEnvSwitch();
  const title = translate('selectEnv');

  return (
    <VStack gap="$3">
      <Options
        title={title}
        dataList={sites}
        selectedItems={[optionOf(selected)]}
        onApply={([site]) => site && setSelected(site.key)}
        reset={() => setSelected(Site.Com)}
        handlerProps={{ testID: 'filters-env-nav-btn' }}
        handler={() => <EnvFilters title={title} selected={selected} />}
      />
      <HStack minH={56} alignItems="center" gap="$2">
        <Text flex={1} fontFamily="$heading" variant="large">
          {translate('selectQJEnv')}
        </Text>
        <Text variant="large" color="$grey400" testID="back-office-env">
          {backOfficeOf(selected)}
        </Text>
      </HStack>
      <Button
        size="xl"
        testID="apply-change-env-btn"
        onPress={() => {
          performEnvSwitch(selected);
          onChangeSuccess();
        }}
      >
        <ButtonText fontFamily="$heading" variant="large">
          {translate('apply')}
        </ButtonText>
      </Button>
    </VStack>
  );
}
