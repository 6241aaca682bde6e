import { Spoken } from '@sellvane/platform/Spoken';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLineState } from '../Realtime/line';
import { Colors } from '../Theme/Colors';
import { FontSize, MetricsSizes } from '../Theme/sizes';
import { translate } from '../Translations/translate';
import { CustomFontTextView } from './CustomFontTextView';
import { Spinner } from './Spinner';

/** A shorter break is not worth a word. */
const SHORT_BREAK = 1500;

/** Says that the prices on the screen may be old. */
export function ConnectingNote() {
  const { top } = useSafeAreaInsets();
  const isBehind = useLineState() === 'behind';
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    if (!isBehind) return undefined;
    const timer = setTimeout(() => setLong(true), SHORT_BREAK);
    return () => {
      clearTimeout(timer);
      setLong(false);
    };
  }, [isBehind]);

  const words = translate('Controls.connecting');
  return (
    <Spoken isStatus text={isLong ? words : undefined} style={[styles.corner, { top: top + 12 }]}>
      {isLong && (
        <View testID="auction-connecting" style={styles.note}>
          <Spinner size={14} color={Colors.white} />
          <CustomFontTextView style={styles.text}>{words}</CustomFontTextView>
        </View>
      )}
    </Spoken>
  );
}

const styles = StyleSheet.create({
  // Opposite the back arrow, on every screen.
  corner: { position: 'absolute', end: MetricsSizes.regular, pointerEvents: 'none' },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: MetricsSizes.small,
    paddingHorizontal: MetricsSizes.regular,
    paddingVertical: MetricsSizes.small,
    borderRadius: 16,
    backgroundColor: Colors.darkGrey,
  },
  text: { color: Colors.white, fontSize: FontSize.small },
});
