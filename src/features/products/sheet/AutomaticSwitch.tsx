import { isDrawnByBrowser } from '@sellvane/platform/device';
import { Box, Switch } from '#/components/kit';
import { relativeTimeFromNow } from '#/core/format';
import { translate } from '#/core/texts';
import { AutoRenewIcon } from '../AutoRenewIcon';
import type { OpsCreditsData } from '../onePackage/quoteApi';
import type { OpsVasPayload } from '../opsDialogState';
import { InfoBox } from './InfoBox';

/** The small switch can be pressed beside it as well. */
const around = { py: 12, px: 7, my: -12, mx: -7 } as const;
/** A browser hands a press on a label to the control inside. */
const asLabel = { role: 'label' } as object;

interface AutomaticSwitchProps extends Pick<OpsVasPayload, 'product'> {
  creditsData: OpsCreditsData;
  isOn: boolean;
  onToggle: (isOn: boolean) => void;
}

/** Lets what is being bought be bought again by itself. */
export function AutomaticSwitch({ product, creditsData, isOn, onToggle }: AutomaticSwitchProps) {
  const label = translate(product === 'renew' ? 'auto_renew' : 'auto_apply');
  const pressable = {
    onStartShouldSetResponder: () => true,
    onResponderRelease: () => onToggle(!isOn),
  };
  return (
    <InfoBox
      testID="ops-detail-vas-desc"
      icon={<AutoRenewIcon size="large" />}
      heading={label}
      explanation={explain(product, creditsData)}
    >
      <Box {...around} {...(isDrawnByBrowser ? asLabel : pressable)}>
        <Switch
          testID="ops-detail-vas-switch"
          accessibilityLabel={label}
          size="sm"
          value={isOn}
          onToggle={onToggle}
        />
      </Box>
    </InfoBox>
  );
}

function explain(product: OpsVasPayload['product'], { defaultExpiryDate, requiredCredits }: OpsCreditsData) {
  if (!defaultExpiryDate) return translate('auto_vas_desc');
  const { days, time } = relativeTimeFromNow(defaultExpiryDate);
  const figures = { days: `${days}`, credits: `${requiredCredits}` };
  if (product === 'renew') return translate('vas_auto_renew_desc', figures);
  if (product === 'refresh') return translate('vas_auto_refresh_desc', { ...figures, duration: time });
  return translate('vas_auto_desc', { ...figures, product: translate(product), duration: translate('days') });
}
