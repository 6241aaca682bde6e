/*
 * Lets a bidder settle on an amount while the auction goes on, and passes it to `onConfirm`. Two
 * values make up the amount: `start`, worked out from the card's state, and `chosen`, which the
 * bidder sets and which wins from then on. `OperationButtons` shows the result and reports changes
 * through `change`; the button goes through `confirm`, which checks the amount before it leaves.
 * Sending is the caller's part, which shows its progress through `isBusy`.
 */
import { useHasJustChanged } from '@sellvane/platform/overlay/aimedAt';
import { Spoken } from '@sellvane/platform/Spoken';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFloorBase, getStartAmount, isOfferPriceValid } from '../Bidding/bidAmounts';
import { LivePriceCard } from '../Bidding/LivePriceCard';
import type { LiveAuction } from '../Bidding/useLiveAuction';
import { useIsUpToDate } from '../Realtime/line';
import { Colors } from '../Theme/Colors';
import { FontSize, MetricsSizes } from '../Theme/sizes';
import { translate } from '../Translations/translate';
import { Button } from '../Widgets/Button';
import { CustomCountDownTimer } from '../Widgets/CustomCountDownTimer';
import { CustomFontTextView } from '../Widgets/CustomFontTextView';
import { OperationButtons } from './OperationButtons';
import { SheetTitle } from './SheetQuestion';

interface AmountChooserProps {
  live: LiveAuction;
  confirmText: string;
  isBusy: boolean;
  onConfirm: (amount: number) => void;
}

const NO_AMOUNT = "This field can't be empty";

/** What both bid sheets show: how the auction stands, the amount, and the button that sends it. */
export function AmountChooser({ live, confirmText, isBusy, onConfirm }: AmountChooserProps) {
  const { cardState } = live;
  const isUpToDate = useIsUpToDate();
  // Keeps with the amount whether the data was up to date when it was worked out. The correction
  // below sets this to true, so it happens once at most and the set during render cannot loop. If
  // the sheet opens on an old 500 and fresh data gives 700, the amount becomes 700, but a 600
  // chosen in between stays.
  const [start, setStart] = useState({ amount: getStartAmount(cardState), isUpToDate });
  // Undefined until the bidder changes the amount.
  const [chosen, setChosen] = useState<number>();
  // Only the bidder moves it: a rival's bid never raises what the next tap sends. But a sheet may open on an old price.
  if (isUpToDate && !start.isUpToDate && chosen === undefined)
    setStart({ amount: getStartAmount(cardState), isUpToDate });
  const amount = chosen ?? start.amount;
  // Watches the start amount, not `amount`, so the bidder's own changes do not hold back the
  // confirming tap.
  const hasJustChanged = useHasJustChanged(start.amount);
  const [bottomSheetError, setBottomSheetError] = useState<string>();

  // A message about the previous amount goes away as soon as the amount changes.
  const change = (next: number) => {
    setChosen(next);
    setBottomSheetError(undefined);
  };
  const confirm = () => {
    // That tap was meant for the old amount.
    if (hasJustChanged) return;
    if (isOfferPriceValid(amount)) onConfirm(amount);
    else setBottomSheetError(NO_AMOUNT);
  };

  return (
    <View testID="bid-sheet">
      <LivePriceCard live={live} priceTestID="bid-sheet-price" />
      <CustomCountDownTimer endsAt={cardState.end_time_in_seconds} containerStyle={styles.countdown} />
      <SheetTitle style={styles.caption}>{translate('Common.placeYourBestOffer')}</SheetTitle>
      <OperationButtons
        cardState={cardState}
        initialPrice={getFloorBase(cardState)}
        amount={amount}
        onChange={change}
        hasJustChanged={hasJustChanged}
      />
      <Spoken isStatus text={bottomSheetError}>
        <CustomFontTextView style={styles.error}>{bottomSheetError}</CustomFontTextView>
      </Spoken>
      <Button
        testID="auction-sheet-confirm"
        loading={isBusy}
        loaderColor={Colors.black}
        disabled={isBusy}
        onPress={confirm}
      >
        {confirmText}
      </Button>
    </View>
  );
}

const small = { fontSize: FontSize.small, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  countdown: { alignSelf: 'center', marginTop: MetricsSizes.large },
  caption: {
    ...small,
    marginTop: MetricsSizes.large,
    marginBottom: MetricsSizes.medium,
    color: Colors.subtitleColor,
  },
  error: { ...small, height: 25, lineHeight: 25, color: Colors.appRed },
});
