import { Spoken } from '@sellvane/platform/Spoken';
import { TextInput } from '@sellvane/platform/typing/TextInput';
import { useWholeNumber } from '@sellvane/platform/typing/useWholeNumber';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { QJA_DECREMENT_AMOUNT, QJA_INCREMENT_AMOUNT } from '../Analytics/events';
import { triggerDetailEvent } from '../Analytics/triggerDetailEvent';
import { IC_MINUS, IC_PLUS } from '../Assets/Images';
import { canLower } from '../Bidding/bidAmounts';
import { getFormattedAmount, getFormattedAmountForNegotiation } from '../Helpers/amounts';
import type { Auction } from '../Records/Auction';
import { useAuctionUser, useCurrencyCode } from '../State/hooks';
import { Colors } from '../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../Theme/sizes';
import { translate } from '../Translations/translate';
import { CustomFontTextView } from '../Widgets/CustomFontTextView';
import { Icon } from '../Widgets/Icon';

interface OperationButtonsProps {
  /** The step, and the car for analytics. */
  cardState: Pick<Auction, 'offer_jump' | 'inventory'>;
  /** The offer to beat: minus stops one step above it. */
  initialPrice: number;
  /** The last step of plus ends here. */
  highest?: number;
  /** 0 is none. */
  amount: number;
  /** Also hears of a press that leaves the amount as it is. */
  onChange: (amount: number) => void;
  /** By itself: the keys do nothing then, since whoever presses one has seen the old amount. */
  hasJustChanged: boolean;
  /** The amount can be typed too. */
  inputField?: boolean;
}

/** An amount between a minus and a plus that move it by one step. */
export function OperationButtons({
  cardState,
  initialPrice,
  highest = Infinity,
  amount,
  onChange,
  hasJustChanged,
  inputField,
}: OperationButtonsProps) {
  const user = useAuctionUser();
  const currencyCode = useCurrencyCode();
  const step = cardState.offer_jump ?? 0;
  const isMinusActive = canLower(amount, initialPrice, step);
  const isPlusActive = amount < highest;
  const written = getFormattedAmountForNegotiation(amount, currencyCode) ?? '';
  const typing = useWholeNumber(written, digits => onChange(Number(digits)));

  const move = (by: number, event: string) => {
    if (hasJustChanged) return;
    onChange(amount + by);
    triggerDetailEvent(user, cardState, event, amount);
  };

  // A grey key still takes presses, so it is not disabled.
  const nameOf = (key: 'lower' | 'raise', isActive: boolean) =>
    isActive
      ? translate(`Controls.${key}`)
      : `${translate(`Controls.${key}`)}, ${translate('Controls.unavailable')}`;

  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        aria-label={nameOf('lower', isMinusActive)}
        testID="amount-minus"
        style={[styles.key, !isMinusActive && styles.idle]}
        onPress={() => move(isMinusActive ? -step : 0, QJA_DECREMENT_AMOUNT)}
      >
        <Icon img={IC_MINUS} size={12} tintColor={isMinusActive ? Colors.black : Colors.lightdarkGrey} />
      </Pressable>
      {inputField ? (
        <TextInput
          aria-label={translate('Controls.amount')}
          testID="amount"
          allowFontScaling={false}
          inputMode="numeric"
          returnKeyType="done"
          {...typing}
          onSubmitEditing={() => Keyboard.dismiss()}
          style={[
            styles.fill,
            styles.amount,
            styles.field,
            (amount < initialPrice || amount > highest) && styles.refused,
          ]}
        />
      ) : (
        <Spoken isStatus text={getFormattedAmount(amount, currencyCode)} style={styles.fill}>
          <CustomFontTextView testID="amount" style={styles.amount}>
            {getFormattedAmount(amount, currencyCode)}
          </CustomFontTextView>
        </Spoken>
      )}
      <Pressable
        role="button"
        aria-label={nameOf('raise', isPlusActive)}
        testID="amount-plus"
        style={[styles.key, !isPlusActive && styles.idle]}
        onPress={() => move(isPlusActive ? Math.min(step, highest - amount) : 0, QJA_INCREMENT_AMOUNT)}
      >
        <Icon img={IC_PLUS} size={12} tintColor={isPlusActive ? Colors.primary : Colors.lightdarkGrey} />
      </Pressable>
    </View>
  );
}

const box = { height: MetricsSizes.inputHeight, borderWidth: 1, borderRadius: 4 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: MetricsSizes.regular },
  key: {
    ...box,
    width: '15%',
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: Colors.lightishGrey,
    backgroundColor: Colors.white,
  },
  idle: { backgroundColor: Colors.screenGrayBackgroundColor },
  fill: { flex: 1, minWidth: 0 },
  amount: {
    textAlign: 'center',
    color: Colors.black,
    fontFamily: FontFamily.semiBold,
    fontSize: FontSize.large,
    fontVariant: ['tabular-nums'],
  },
  field: { ...box, borderColor: Colors.dividerColor },
  refused: { color: Colors.primary },
});
