import { isIOS } from '@sellvane/platform/device';
import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { ENDING_SOON_THRESHOLD } from '../Constants/Constants';
import { LightenHex } from '../Helpers/colors';
import { Colors } from '../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../Theme/sizes';
import { getCountDownTime, useClock } from '../Time/useClock';
import { translate } from '../Translations/translate';
import { CustomFontTextView } from './CustomFontTextView';

interface CustomCountDownTimerProps {
  /** The instant that it counts down to, in epoch seconds. */
  endsAt: number | undefined;
  /** Once for each instant, when it has come or was past already. */
  onFinish?: () => void;
  /** It counts down to a start, for which nobody has to hurry. */
  isStart?: boolean;
  isPrimary?: boolean;
  enlarge?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const UNITS = [
  { label: 'Days', seconds: 86_400, turnsAt: Infinity },
  { label: 'Hours', seconds: 3600, turnsAt: 24 },
  { label: 'Min', seconds: 60, turnsAt: 60 },
  { label: 'Sec', seconds: 1, turnsAt: 60 },
] as const;

/** In minutes, then in steps of ten seconds: a screen reader tells every change of what it rests on. */
function inWords(seconds: number) {
  const left = seconds < 60 ? Math.max(0, Math.ceil(seconds / 10) * 10) : Math.floor(seconds / 60) * 60;
  const words = UNITS.map(
    unit => [Math.floor(left / unit.seconds) % unit.turnsAt, translate(unit.label)] as const,
  );
  return (left ? words.filter(([count]) => count) : words.slice(-1)).flat().join(' ');
}

/** The time left, in red for the last minutes. A tick draws only the digits that it changes. */
export function CustomCountDownTimer({
  endsAt,
  onFinish,
  isStart,
  isPrimary,
  enlarge,
  containerStyle,
}: CustomCountDownTimerProps) {
  const isOver = useClock(now => endsAt !== undefined && endsAt <= now);
  const isEndingSoon = useClock(now => !isStart && getCountDownTime(endsAt, now) < ENDING_SOON_THRESHOLD);
  const finish = useEffectEvent(() => onFinish?.());
  useEffect(() => {
    if (isOver) finish();
  }, [isOver, endsAt]);

  const digits = {
    color: isPrimary ? Colors.primary : isEndingSoon ? Colors.appRed : Colors.blackShade,
    fontSize: enlarge ? FontSize.large : FontSize.regular,
  };
  const timeLeft = useClock(now => inWords(getCountDownTime(endsAt, now)));

  return (
    <View
      role="timer"
      // One element for a screen reader. Not on Android, which would leave it out of the name of the card around it.
      accessible={isIOS}
      aria-label={timeLeft}
      testID="countdown"
      style={[styles.row, containerStyle]}
    >
      {UNITS.map(unit => (
        <View key={unit.label} aria-hidden style={styles.unit}>
          <View style={[styles.box, isPrimary && styles.primaryBox]}>
            <Digits endsAt={endsAt} unit={unit} style={digits} />
          </View>
          <CustomFontTextView style={[styles.label, enlarge && styles.largeLabel]}>
            {translate(unit.label)}
          </CustomFontTextView>
        </View>
      ))}
    </View>
  );
}

function Digits({
  endsAt,
  unit,
  style,
}: {
  endsAt: number | undefined;
  unit: (typeof UNITS)[number];
  style: TextStyle;
}) {
  const count = useClock(now => {
    const left = Math.max(0, Math.ceil(getCountDownTime(endsAt, now)));
    return Math.floor(left / unit.seconds) % unit.turnsAt;
  });
  return (
    <CustomFontTextView style={[styles.digits, style]}>{String(count).padStart(2, '0')}</CustomFontTextView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: MetricsSizes.small, marginTop: MetricsSizes.medium },
  unit: { alignItems: 'center', gap: MetricsSizes.tiny },
  box: {
    width: 35,
    height: 35,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.screenGrayBackgroundColor,
  },
  primaryBox: { backgroundColor: LightenHex(Colors.primary, 20) },
  digits: { fontFamily: FontFamily.semiBold, fontVariant: ['tabular-nums'] },
  label: { color: '#969696', fontSize: FontSize.extraSmall, lineHeight: 15 },
  largeLabel: { fontSize: FontSize.small },
});
