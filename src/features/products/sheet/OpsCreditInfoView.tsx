/*
 * Turns one payload and its quote into what the dealer sees and presses. sheetContent picks the
 * body, the box under the price and the label of the apply button; this component adds the layout
 * and the position of the switch. That position is its only state: it starts from isAutomatic,
 * changes through toggle, and leaves through onApply when the dealer confirms. With several
 * listings their breakdown stands beside the price on a large layout, and under it otherwise.
 */
import { useFingerGuard } from '@sellvane/platform/overlay/fingerGuard';
import { useState } from 'react';
import { Button, ButtonText, HStack, ScrollView, Text, VStack } from '#/components/kit';
import { translate } from '#/core/texts';
import { useIsLargeLayout } from '#/core/windowSize';
import { useListingRights } from '../availability';
import { CreditAmount, CreditsDisplayView, InsufficientCredits } from '../CreditsDisplayView';
import type { OpsCreditsData } from '../onePackage/quoteApi';
import type { OpsVasPayload } from '../opsDialogState';
import { AutomaticSwitch } from './AutomaticSwitch';
import { DisableQuestion } from './DisableQuestion';
import { OpsListingBreakdown } from './OpsListingBreakdown';
import { Schedule } from './Schedule';
import { isAutomatic, sheetContent } from './sheetContent';

interface OpsCreditInfoViewProps {
  payload: OpsVasPayload;
  /**
   * The quote has to be there already: OpsVasOperations shows a spinner in place of this view
   * until useQuote returns one.
   */
  creditsData: OpsCreditsData;
  /** Given the position of the switch. */
  onApply: (isAutoVas: boolean) => void;
  /**
   * Called from the cancel button, which is drawn only in the side-by-side layout.
   */
  onCancel: () => void;
}

/** What the product sheet shows of an operation, and its buttons, which stay in sight while the rest scrolls. */
export function OpsCreditInfoView({ payload, creditsData, onApply, onCancel }: OpsCreditInfoViewProps) {
  // The price had to be asked for, so it comes later than the sheet.
  useFingerGuard();
  // Read once, at mount. Where the switch is not drawn, onApply still passes on this starting
  // value: true for a single listing whose flag is set, false for several listings or for cotd.
  const [isSwitchOn, setSwitchOn] = useState(isAutomatic(payload));
  const { product, listings, onAutoVas } = payload;
  const { requiredCredits, totalCredits, listingBreakdown } = creditsData;
  // For a purchase at 60 credits with 59 at hand, box is 'shortage' and button is undefined, so
  // the whole row of buttons is left out.
  const { body, box, button } = sheetContent(payload, creditsData);
  // Who may activate a car need not be allowed to buy for it. Then its renewal stays as it is.
  const { mayApply } = useListingRights();
  // For one listing the breakdown would only repeat the price. The empty list that comes with a
  // disable question gives false as well.
  const hasBreakdown = listingBreakdown.length > 1;
  // The hook stands before the && so that it runs on every render. The other way round it would be
  // skipped for a single listing, and React needs the same hooks in the same order each time.
  const isSideBySide = useIsLargeLayout() && hasBreakdown;

  const toggle = (isOn: boolean) => {
    setSwitchOn(isOn);
    // Tells of each turn of the switch at once, before anything is confirmed. Payloads without
    // onAutoVas just move the switch.
    onAutoVas?.(isOn);
  };

  return (
    <VStack testID="ops-detail-sheet" flexShrink={1} gap="$4">
      <ScrollView flexGrow={0} flexShrink={1}>
        {body === 'disableQuestion' ? (
          <DisableQuestion product={product} expiresOn={listings[0]?.expires_on} />
        ) : (
          <HStack gap="$4" alignItems="flex-start">
            <VStack flex={1} gap="$3">
              <Text color="$grey800">{translate('deduction_made')}</Text>
              <CreditsDisplayView
                additionalText={product === 'cotd' ? ` (${translate('per_day')})` : ''}
                requiredCredits={requiredCredits}
                totalCredits={totalCredits}
              />
              {box === 'switch' && mayApply ? (
                <AutomaticSwitch
                  product={product}
                  creditsData={creditsData}
                  isOn={isSwitchOn}
                  onToggle={toggle}
                />
              ) : null}
              {box === 'schedule' ? (
                <Schedule product={product} date={creditsData.defaultExpiryDate} />
              ) : null}
              {hasBreakdown && !isSideBySide ? (
                <OpsListingBreakdown listingBreakdown={listingBreakdown} />
              ) : null}
              {box === 'shortage' ? <InsufficientCredits /> : null}
            </VStack>
            {isSideBySide ? (
              <OpsListingBreakdown listingBreakdown={listingBreakdown} isHideAccordion />
            ) : null}
          </HStack>
        )}
      </ScrollView>
      {button ? (
        <HStack gap="$4">
          {isSideBySide ? (
            <Button
              flex={1}
              size="xl"
              variant="outline"
              testID="ops-detail-sheet-enable-disable-btn"
              onPress={onCancel}
            >
              <ButtonText variant="large">{translate('cancel')}</ButtonText>
            </Button>
          ) : null}
          <Button
            flex={1}
            size="xl"
            gap="$2"
            testID="ops-detail-sheet-apply-btn"
            onPress={() => onApply(isSwitchOn)}
          >
            <ButtonText variant="large">{translate(button)}</ButtonText>
            {box === 'switch' ? <CreditAmount credits={requiredCredits} color="$white" /> : null}
          </Button>
        </HStack>
      ) : null}
    </VStack>
  );
}
