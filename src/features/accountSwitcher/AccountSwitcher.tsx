/*
 * Draws the account button of the home screen and the dialog that it opens, from which the user
 * reaches account management, the auctions, the privacy policy or the auction agreement. The open
 * state lives here, and ways out of the dialog that lead elsewhere first close it and then hand
 * over the next step. Whether the user may bid decides if the auction parts are drawn at all; the
 * state of the auction entry decides their wording and whether the button can be pressed.
 */
import { useOnceClosed } from '@sellvane/platform/overlay/useOnceClosed';
import { useState } from 'react';
import { CloseButton } from '#/components/CloseButton';
import { Icon } from '#/components/Icon';
import { AuctionAccountIcon } from '#/components/icons/AuctionAccountIcon';
import {
  Button,
  ButtonText,
  Center,
  Divider,
  HStack,
  Modal,
  ModalBackdrop,
  ModalContent,
  Text,
} from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { TextLink } from '#/components/TextLink';
import { useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';
import { useWindowSizes } from '#/core/windowSize';
import { useMayBid } from '#/features/session';
import { useAuctionEntry } from './useAuctionEntry';

/**
 * Shared by both links and the dot between them, so that the footer reads as one line.
 */
const small = { variant: 'caption', color: '$grey500' } as const;

/** The home screen's way between the dealer account and the auction account. */
export function AccountSwitcher() {
  const routes = useRoutes();
  // The dialog's place is worked out from these, so it moves when the window is resized or turned.
  // In a window of 400 by 800 it sits 96 from the top and 20 from the end side.
  const { width, height } = useWindowSizes();
  const [isOpen, setOpen] = useState(false);
  const onceClosed = useOnceClosed();
  const mayBid = useMayBid();
  // The two flags do different work: isReady only enables and dims the auction button, while
  // isActive picks "switch" or "create" as its text and reveals the agreement link.
  const { isActive, isReady, trackPress, onAuctionAccountFlow } = useAuctionEntry();

  // Leaves without going anywhere: the close button and the modal's own request to close both use
  // it.
  const close = () => setOpen(false);
  // Use this for any action that leaves the dialog. The next step is not run here but passed to
  // onceClosed, so that a new screen does not open while the dialog is still up. Calling goOn
  // directly would lose that order.
  const closeThen = (goOn: () => void) => {
    close();
    onceClosed(goOn);
  };

  const onPressManageAccount = () => closeThen(() => routes.goToTab('Account'));
  const goToPrivacyPolicy = () => closeThen(() => routes.open('PrivacyPolicy'));
  const goToAuctionAgreement = () => closeThen(() => routes.open('DocumentViewerScreen', { type: 'SA' }));
  // The press is tracked at once, before the dialog closes, while the auction flow waits its turn.
  // The false tells this entry apart from the home screen's banner, which passes true.
  const goToAuctionAccount = () => {
    trackPress(false);
    closeThen(onAuctionAccountFlow);
  };

  // The button and the dialog are siblings, so the button stays in the layout whether or not the
  // dialog is open. Its press toggles the state, and aria-expanded reports the same state.
  return (
    <>
      <PressableWithEffect
        testID="account-switcher-profile-icon"
        accessibilityLabel={translate('account')}
        aria-expanded={isOpen}
        alignItems="center"
        justifyContent="center"
        w={44}
        h={44}
        borderRadius="$full"
        onPress={() => setOpen(!isOpen)}
      >
        <Icon name="account-circle" size="xl" />
      </PressableWithEffect>

      <Modal
        isOpen={isOpen}
        accessibilityLabel={translate('account')}
        onClose={close}
        justifyContent="flex-start"
        alignItems="flex-end"
      >
        <ModalBackdrop />
        <ModalContent bg="$white" w="90%" maxWidth={400} mt={height * 0.12} me={width * 0.05} p="$4">
          <CloseButton
            testID="account-switcher-close-btn"
            iconSize="md"
            alignSelf="flex-end"
            hitSlop={12}
            zIndex={1}
            onPress={close}
          />
          <HStack alignItems="center" gap="$3">
            <Center w={40}>
              <Center w={32} h={32} borderRadius="$full" bg="$primary100">
                <Icon name="directions-car" color="$primary500" />
              </Center>
            </Center>
            <Text flex={1} textAlign="left">
              {translate('dealer_account')}
            </Text>
          </HStack>
          <Button
            testID="manage-account-btn"
            variant="outline"
            alignSelf="center"
            borderRadius="$full"
            my="$4"
            onPress={onPressManageAccount}
          >
            <ButtonText variant="caption">{translate('manage_account')}</ButtonText>
          </Button>
          {mayBid ? (
            <>
              <Divider bg="$grey100" />
              <HStack alignItems="center" gap="$3" my="$2">
                <AuctionAccountIcon />
                <Text flex={1} textAlign="left">
                  {translate('auction_account')}
                </Text>
                <PressableWithEffect
                  testID="auction-account-btn"
                  flexShrink={1}
                  minH={44}
                  justifyContent="center"
                  isDisabled={!isReady}
                  opacity={isReady ? 1 : 0.4}
                  onPress={goToAuctionAccount}
                >
                  <Text fontFamily="$heading" color="$blue500">
                    {translate(
                      isActive
                        ? 'overview_screen.auction_modal.switch_account'
                        : 'overview_screen.auction_modal.create_account',
                    )}
                  </Text>
                </PressableWithEffect>
              </HStack>
            </>
          ) : null}
          <Divider bg="$grey100" />
          <HStack alignItems="center" justifyContent="center" flexWrap="wrap" gap="$2">
            <TextLink testID="privacy-policy-link" {...small} onPress={goToPrivacyPolicy}>
              {translate('privacy_policy')}
            </TextLink>
            {mayBid && isActive ? (
              <>
                <Text {...small}>•</Text>
                <TextLink testID="auction-agreement-link" {...small} onPress={goToAuctionAgreement}>
                  {translate('overview_screen.auction_modal.auction_agreement')}
                </TextLink>
              </>
            ) : null}
          </HStack>
        </ModalContent>
      </Modal>
    </>
  );
}
