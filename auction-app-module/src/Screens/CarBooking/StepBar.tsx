import { chosenState } from '@sellvane/platform/chosenState';
import { Pressable, StyleSheet, View } from 'react-native';
import { IC_TICK } from '../../Assets/Images';
import { Colors } from '../../Theme/Colors';
import { FontSize, MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { Icon } from '../../Widgets/Icon';
import { PAYMENT } from './steps';
import { shared } from './styles';

const TITLES = ['BookCar.bookCar', 'BookCar.deliveryDetails', 'BookCar.payment'] as const;

export function StepBar({ step, onPressStep }: { step: number; onPressStep?: (step: number) => void }) {
  return (
    <View style={styles.bar}>
      {TITLES.map((title, i) => (
        <RenderSteps
          key={title}
          title={translate(title)}
          index={i + 1}
          step={step}
          onPressStep={onPressStep}
        />
      ))}
    </View>
  );
}

interface RenderStepsProps {
  title: string;
  index: number;
  step: number;
  onPressStep?: (index: number) => void;
}

/** One marker of the bar. */
function RenderSteps({ title, index, step, onPressStep }: RenderStepsProps) {
  const isReached = step >= index;
  const isPassed = step > index;
  return (
    <Pressable
      role="button"
      {...chosenState(step === index)}
      testID={`booking-step-${index}`}
      disabled={!onPressStep}
      onPress={() => onPressStep?.(index)}
      style={styles.marker}
    >
      <View style={styles.track}>
        <View style={[styles.line, isReached && styles.reached]} />
        <View style={[styles.circle, isReached && styles.reached]}>
          {isPassed ? (
            <Icon img={IC_TICK} size={12} />
          ) : (
            <CustomFontTextView style={[shared.note, shared.strong, isReached && styles.current]}>
              {index}
            </CustomFontTextView>
          )}
        </View>
        <View style={[styles.line, (isPassed || step === PAYMENT) && styles.reached]} />
      </View>
      <CustomFontTextView numberOfLines={1} style={[styles.title, isReached && styles.reachedTitle]}>
        {title}
      </CustomFontTextView>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderBottomWidth: 1, borderColor: Colors.dividerColor },
  marker: {
    flex: 1,
    gap: MetricsSizes.small,
    paddingTop: MetricsSizes.tiny,
    paddingBottom: MetricsSizes.regular,
  },
  track: { flexDirection: 'row', alignItems: 'center' },
  line: { flex: 1, height: 2, backgroundColor: Colors.lightGrey },
  circle: {
    width: 26,
    height: 26,
    borderRadius: 13,
    borderWidth: 1.5,
    borderColor: Colors.lightGrey,
    alignItems: 'center',
    justifyContent: 'center',
  },
  reached: { borderColor: Colors.primary, backgroundColor: Colors.primary },
  current: { color: Colors.white },
  title: { fontSize: FontSize.small, textAlign: 'center', color: Colors.darkGrey },
  reachedTitle: { color: Colors.primary },
});
