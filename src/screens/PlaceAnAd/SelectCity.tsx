import { useOnce } from '@sellvane/platform/requests/useOnce';
import { useState } from 'react';
import { Button, ButtonText } from '#/components/kit';
import { OptionsList } from '#/components/Options';
import { Screen } from '#/components/Screen';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';
import type { OptionItem } from '#/core/vocabulary';
import { getCities } from '#/features/placeAnAd/cities';
import { usePlaceAnAd } from '#/features/placeAnAd/usePlaceAnAd';

/** Asks where an ad shall be placed, when the settings name no city. The answer is for this ad alone. */
export function SelectCity() {
  const { replace } = useRoutes();
  const prepare = usePlaceAnAd();
  const [[city], setChosen] = useState<OptionItem[]>([]);

  const [apply] = useOnce(() =>
    prepare(city?.key).then(() => replace('Webview'), reportAs(ExceptionContexts.PAA_REG_URL_EXCEPTION)),
  );

  return (
    <Screen safeArea pt="$2" w="$full" maxWidth={640} alignSelf="center" gap="$3">
      <OptionsList isPage dataList={getCities()} onApply={setChosen} />
      <Button size="xl" testID="select-city-apply-btn" isDisabled={!city} onPress={() => void apply()}>
        <ButtonText variant="large">{translate('apply')}</ButtonText>
      </Button>
    </Screen>
  );
}
