import { inOnePiece } from '@sellvane/platform/mirror/directed';
import { Icon } from '#/components/Icon';
import { Text, VStack } from '#/components/kit';
import { translate } from '#/core/texts';
import type { OpsVasPayload } from '../opsDialogState';
import { InfoBox } from './InfoBox';

const question = { fontSize: 14, lineHeight: 22, color: '$grey800' } as const;

/** Asks whether a product shall stop applying itself, and says what follows from that. */
export function DisableQuestion({
  product,
  expiresOn,
}: Pick<OpsVasPayload, 'product'> & { expiresOn?: string }) {
  if (product !== 'renew') {
    return (
      <Text testID="ops-detail-auto-vas-disbale-desc" {...question}>
        {product === 'refresh'
          ? translate('auto_vas_refresh_disable')
          : translate('auto_vas_disable', { product: translate(product) })}
      </Text>
    );
  }
  return (
    <VStack testID="ops-detail-auto-renew-disbale-desc" gap="$3">
      <Text {...question}>{translate('disable_auto_renewal_desc')}</Text>
      {expiresOn ? (
        <InfoBox heading={translate('expires_on')}>
          <Icon name="schedule" size="sm" color="$grey600" />
          <Text fontFamily="$medium" color="$grey1000">
            {inOnePiece(expiresOn)}
          </Text>
        </InfoBox>
      ) : null}
    </VStack>
  );
}
