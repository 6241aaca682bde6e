/*
 * Shows the credit summary in a bottom sheet whose open state lives in the app's store, so
 * whatever opens it need not be its parent. The kind of package decides both the title and the
 * content. The content scrolls, while the close button stays below it.
 */
import { use } from 'react';
import { Bottomsheet } from '#/components/Bottomsheet';
import { Button, ButtonText, OverlayContext, ScrollView, VStack } from '#/components/kit';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { setShowCreditSummary, useShowCreditSummary } from '#/features/credits/creditSummaryState';
import { useIsOnePackageUser } from '#/features/session';
import { OldPackageInfoContainer, OnePackageInfoContainer } from './CreditsInfoCard';

/** What the credit strip opens. */
export function SummaryBottomSheet() {
  const dispatch = useAppDispatch();
  const isOpen = useShowCreditSummary();
  const isOnePackageUser = useIsOnePackageUser();
  // Clears the flag in the store; until that is done the sheet counts as open.
  const close = () => dispatch(setShowCreditSummary(false));

  return (
    <Bottomsheet
      open={isOpen}
      onClose={close}
      title={translate(isOnePackageUser ? 'credits_usage' : 'package_utilization')}
      minH="80%"
      contentProps={{ flexGrow: 1, gap: '$3' }}
    >
      <ScrollView showsVerticalScrollIndicator={false}>
        <VStack gap="$4">
          {isOnePackageUser ? <OnePackageInfoContainer /> : <OldPackageInfoContainer />}
        </VStack>
      </ScrollView>
      <CloseSheetButton />
    </Bottomsheet>
  );
}

/** Closes it as a press beside it does: the sheet slides out first. */
function CloseSheetButton() {
  // The context is read from the nearest provider above, so this has to be a component rendered
  // inside the sheet. Calling the dispatching close of the parent instead would skip the slide.
  const { close } = use(OverlayContext);
  return (
    <Button testID="credit-summary-close-btn" size="xl" onPress={close}>
      <ButtonText fontFamily="$heading" variant="large">
        {translate('close')}
      </ButtonText>
    </Button>
  );
}
