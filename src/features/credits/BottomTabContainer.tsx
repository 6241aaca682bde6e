import { directed } from '@sellvane/platform/mirror/directed';
import { Icon } from '#/components/Icon';
import { HStack, Spinner, Text } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { useListingSetActive } from '#/features/listings';
import { CreditAmount } from '#/features/products/CreditsDisplayView';
import { useIsOnePackageUser, usePackageInfo, useUserInfo, useUserInfoLoading } from '#/features/session';
import { setShowCreditSummary } from './creditSummaryState';
import { balanceOf } from './figures';

/** The strip on the tab bar that says where the credits stand. It gives way to the bar of select mode. */
export function BottomTabContainer() {
  const dispatch = useAppDispatch();
  const isOnePackageUser = useIsOnePackageUser();
  const { credits } = usePackageInfo();
  const isKnown = useUserInfo() !== null;
  const isLoading = useUserInfoLoading() && !isKnown;
  if (useListingSetActive()) return null;

  const label = translate(isOnePackageUser ? 'available_credits' : 'package_utilization');
  return (
    <PressableWithEffect
      testID="credits-strip"
      minH={44}
      px="$4"
      justifyContent="center"
      bg="$blue50"
      pressedBgColor="$blue100"
      isDisabled={isLoading}
      onPress={() => dispatch(setShowCreditSummary(true))}
    >
      {isLoading ? (
        <Spinner accessibilityLabel={label} />
      ) : (
        <HStack w="$full" maxWidth={1152} alignSelf="center" alignItems="center" gap="$2">
          <Text flex={1} color="$grey900" textAlign="left" numberOfLines={1}>
            {label}
          </Text>
          {isOnePackageUser ? (
            <CreditAmount testID="credits-strip-balance" credits={balanceOf(credits).available} />
          ) : null}
          <Icon name={directed('arrow-forward-ios', 'arrow-back-ios')} />
        </HStack>
      )}
    </PressableWithEffect>
  );
}
