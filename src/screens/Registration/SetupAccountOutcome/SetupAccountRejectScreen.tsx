import { useHeaderBack } from '#/components/BackButton/useHeaderBack';
import { images } from '#/components/images';
import { HStack, Text, VStack } from '#/components/kit';
import { translate } from '#/core/texts';
import { ACCOUNT_TYPES } from '#/core/vocabulary';
import { useCurrentAccountType } from '#/features/session';
import { Outcome, useIsFromHome } from './Outcome';

const REASONS = [0, 1, 2, 3, 4];

/** The application was refused. */
export function SetupAccountRejectScreen() {
  const isDealer = useCurrentAccountType() === ACCOUNT_TYPES.DEALER_ACCOUNT;
  useHeaderBack(useIsFromHome() ? undefined : 'SelectAccountScreen');
  return (
    <Outcome
      texts="setup_account_reject_screen"
      picture={{
        source: isDealer
          ? images.setup_account_reject.dealer_reject
          : images.setup_account_reject.auction_reject,
        w: 220,
        h: 200,
        alt: 'Setup Account Rejected',
      }}
    >
      <VStack w="$full" gap="$2" p="$4" bg="$singletons200" borderRadius="$lg">
        <Text color="$grey1000" textAlign="left">
          {translate('setup_account_reject_screen.possible_reasons')}
        </Text>
        {REASONS.map(reason => (
          <HStack key={reason} gap="$2">
            <Text color="$grey600">•</Text>
            <Text flex={1} color="$grey600" textAlign="left" numberOfLines={2}>
              {translate(`setup_account_reject_screen.reasons.${reason}`)}
            </Text>
          </HStack>
        ))}
      </VStack>
    </Outcome>
  );
}
