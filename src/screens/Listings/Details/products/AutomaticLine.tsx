import { inOnePiece } from '@sellvane/platform/mirror/directed';
import { Icon, MaterialCommunityIcons } from '#/components/Icon';
import { Center, HStack, Text } from '#/components/kit';
import { dateLongFormat } from '#/core/format';
import { translate } from '#/core/texts';
import { AutoRenewIcon } from '#/features/products/AutoRenewIcon';

/** What a product does by itself, and when. */
export function AutomaticLine({ text, when }: { text: string; when: string }) {
  return (
    <HStack alignItems="flex-start" gap="$1">
      {/* Beside the first line, where the text takes two. */}
      <Center h={21}>
        <AutoRenewIcon />
      </Center>
      <Text testID="is-auto-renew-enabled-text" flex={1} variant="paragraph" color="$grey800">
        {`${text} `}
        <Text variant="paragraph" color="$blue600">
          {/* Its last word does not stand alone on a line. */}
          {when.replace(/ (?=\S+$)/, '\u00a0')}
        </Text>
      </Text>
    </HStack>
  );
}

export function AutoAppliesDesc({ desc }: { desc: string }) {
  return <AutomaticLine text={translate('auto_applies_vas_on')} when={desc} />;
}

export function ExpiresDesc({ desc }: { desc: string }) {
  return (
    <HStack alignItems="center" gap="$1">
      <Icon as={MaterialCommunityIcons} name="clock" color="$grey800" />
      <Text testID="product-expires-on-text" flex={1} variant="paragraph" color="$grey800">
        {`${translate('expires_on')} ${inOnePiece(desc)}`}
      </Text>
    </HStack>
  );
}

interface PeriodLineProps {
  isAutomatic?: boolean;
  /** When it applies itself again. */
  next?: string | null;
  end?: string | null;
}

/** How long a product lasts. */
export function PeriodLine({ isAutomatic, next, end }: PeriodLineProps) {
  if (isAutomatic && next) return <AutoAppliesDesc desc={dateLongFormat(next)} />;
  return end ? <ExpiresDesc desc={dateLongFormat(end)} /> : null;
}
