import { use } from 'react';
import { CloseButton } from '#/components/CloseButton';
import { OutOfCreditIcon } from '#/components/icons/OutOfCreditIcon';
import { Heading, OverlayContext, Text, VStack } from '#/components/kit';
import { EVENTS, trackEvent } from '#/core/analytics';
import { callNumber } from '#/core/links';
import { ExceptionContexts } from '#/core/reporting';
import { useActionDialog } from '#/core/state/dialogState';
import { translate } from '#/core/texts';
import { useDealerInfo } from '#/features/session';

/** Tells in the shared dialog that the credits are spent. It stays when the screen below goes. */
export function useOutOfCreditsPopup() {
  const dialog = useActionDialog();
  return () =>
    dialog.show(
      <CloseButton
        testID="out-of-credits-modal-close"
        iconSize="lg"
        alignSelf="flex-end"
        onPress={dialog.close}
      />,
      <OutOfCreditsPopup />,
      [],
    );
}

function OutOfCreditsPopup() {
  const { titleId } = use(OverlayContext);
  const { name = '', mobile } = useDealerInfo()?.representative ?? {};
  return (
    <VStack alignItems="center" gap="$3">
      <OutOfCreditIcon />
      <Heading nativeID={titleId} variant="title" color="$grey1000" textAlign="center">
        {translate('oops_out_of_credits')}
      </Heading>
      <Text color="$grey700" textAlign="center">
        {translate('to_upgrade_your_package_contact')}
        <Text
          testID="account-manager-link"
          role="link"
          aria-disabled={!mobile}
          fontFamily="$medium"
          color={mobile ? '$blue600' : '$grey500'}
          underline={Boolean(mobile)}
          onPress={mobile ? () => callManager(mobile) : undefined}
        >
          {translate('account_manager_name', { name })}
        </Text>
      </Text>
    </VStack>
  );
}

function callManager(mobile: string) {
  trackEvent('EVENT_NAME_CALL_MANAGER', {
    pagetype: EVENTS.PAGE_TYPE_LISTINGS_PAGE,
    pagegroup: EVENTS.PAGE_GROUP_MY_LISTINGS,
  });
  void callNumber(mobile, ExceptionContexts.MOBILE_NUMBER_LINK_EXCEPTION);
}
