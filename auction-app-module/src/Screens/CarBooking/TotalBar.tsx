import { Spoken } from '@sellvane/platform/Spoken';
import { StyleSheet, View } from 'react-native';
import { getFormattedAmount } from '../../Helpers/amounts';
import { useCurrencyCode } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { FontSize, MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { Button } from '../../Widgets/Button';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { BottomBar } from '../../Widgets/Inputs/FormScroll';
import { Loader } from '../../Widgets/Loader';
import { totalOf } from './rules';
import { canProceed } from './steps';
import { shared } from './styles';
import type { StepProps } from './useBooking';

export function TotalBar({
  booking: { offer, form, step, isPicking, isSubmitting, delay, proceed },
}: StepProps) {
  const currencyCode = useCurrencyCode();
  const reason = delay && translate(`BookCar.${delay}`, { proceed: translate('BookCar.proceed') });
  const total = getFormattedAmount(totalOf(offer, form), currencyCode);
  return (
    <BottomBar>
      {reason && (
        <Spoken text={reason}>
          <CustomFontTextView testID="booking-waits" style={[shared.note, styles.reason]}>
            {reason}
          </CustomFontTextView>
        </Spoken>
      )}
      <View style={shared.row}>
        <Spoken isStatus text={`${translate('BookCar.total')} ${total}`} style={shared.fill}>
          <CustomFontTextView style={shared.note}>{translate('BookCar.total')}</CustomFontTextView>
          <CustomFontTextView testID="booking-total" style={[shared.strong, styles.total]}>
            {total}
          </CustomFontTextView>
        </Spoken>
        <View style={styles.action}>
          {isSubmitting ? (
            <Loader loading color={Colors.black} style={styles.loader} />
          ) : (
            <Button
              testID="booking-proceed"
              disabled={isPicking || !canProceed(step, form)}
              onPress={proceed}
            >
              {translate('BookCar.proceed')}
            </Button>
          )}
        </View>
      </View>
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  reason: { marginBottom: MetricsSizes.small },
  total: { fontSize: FontSize.headerFontSize },
  action: { width: 160 },
  loader: { height: MetricsSizes.buttonHeight, margin: 0 },
});
