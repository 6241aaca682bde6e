import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { useTexts } from '../../Translations/useTexts';
import { RenderSteps } from './RenderSteps';

const TITLES = ['BookCar.bookCar', 'BookCar.deliveryDetails', 'BookCar.payment'] as const;

export function StepBar({ step, onPressStep }: { step: number; onPressStep?: (step: number) => void }) {
  const t = useTexts();
  return (
    <View style={styles.bar}>
      {TITLES.map((title, i) => (
        <RenderSteps key={title} title={t(title)} index={i + 1} step={step} onPressStep={onPressStep} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderBottomWidth: 1, borderColor: Colors.dividerColor },
});
