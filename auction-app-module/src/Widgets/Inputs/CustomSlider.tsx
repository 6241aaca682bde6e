import { useWholeNumber } from '@sellvane/platform/typing/useWholeNumber';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { getCommaSeperatedValue } from '../../Helpers/amounts';
import type { Range } from '../../Records/FilterField';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { CustomFontTextView } from '../CustomFontTextView';
import { fieldStyles } from './fieldStyles';
import { FieldTitle } from './FieldTitle';
import { rangeAfterEntry } from './rangeEntry';
import { RangeTrack } from './RangeTrack';
import { TextEntry } from './TextEntry';

/** Milliseconds that a thumb must rest before the form is told. */
const REST = 50;

interface CustomSliderProps {
  title?: string;
  imageResource?: ImageSourcePropType;
  minVal: number;
  maxVal: number;
  /** The caller keeps the range, and hands back what it is told. */
  values?: Range;
  updatedValues: (range: Range) => void;
  /** What it will report when the field is left as it stands now. */
  onTyping?: (range: Range) => void;
  testID?: string;
}

interface Draft {
  end: 0 | 1;
  value: number | undefined;
  over: Range | undefined;
}

/** A range, set with two thumbs or typed into two fields. */
export function CustomSlider({
  title = '',
  imageResource,
  minVal,
  maxVal,
  values,
  updatedValues,
  onTyping,
  testID = 'range',
}: CustomSliderProps) {
  const range = values ?? [minVal, maxVal];
  // The field in use. What is typed counts only once it is left.
  const [draft, setDraft] = useState<Draft>();
  // A busy phone hears that a field was left before it has drawn the last digit.
  const newestDraft = useRef<Draft>(undefined);
  const keepDraft = (next: Draft | undefined) => {
    newestDraft.current = next;
    setDraft(next);
  };
  const [focusedEnd, setFocusedEnd] = useState<0 | 1>();
  const [moved, setMoved] = useState<Range>();
  const reported = useRef('');

  const report = (next: Range) => {
    reported.current = next.join();
    keepDraft(undefined);
    setMoved(undefined);
    updatedValues(next);
  };
  const reportRested = useEffectEvent(report);
  useEffect(() => {
    if (!moved) return;
    const timer = setTimeout(() => reportRested(moved), REST);
    return () => clearTimeout(timer);
  }, [moved]);

  const reportIfNew = useEffectEvent(() => {
    if (reported.current === range.join()) return;
    reported.current = range.join();
    updatedValues(range);
  });
  useEffect(() => reportIfNew(), [values]);

  // A new range from outside, as a reset brings, takes the place of what was being typed.
  const entryAt = (end: 0 | 1, typed = draft) =>
    typed?.end === end && typed.over === values ? typed.value : range[end];
  const rangeWith = (end: 0 | 1, typed: number | undefined) =>
    rangeAfterEntry(end, typed, range, [minVal, maxVal]);
  const written = (value: number | undefined) =>
    value === undefined
      ? ''
      : title === translate('FilterScreen.year')
        ? String(value)
        : getCommaSeperatedValue(value);
  const labels = [`${title}, ${translate('Controls.from')}`, `${title}, ${translate('To')}`] as const;

  const type = (end: 0 | 1) => (digits: string) => {
    const value = digits ? Number(digits) : undefined;
    keepDraft({ end, value, over: values });
    onTyping?.(rangeWith(end, value));
  };
  const typing = [
    useWholeNumber(written(entryAt(0)), type(0)),
    useWholeNumber(written(entryAt(1)), type(1)),
  ] as const;

  const entry = (end: 0 | 1) => (
    <TextEntry
      aria-label={labels[end]}
      testID={`${testID}-${end === 0 ? 'from' : 'to'}`}
      inputMode="numeric"
      returnKeyType="done"
      maxLength={15}
      {...typing[end]}
      style={[styles.entry, focusedEnd === end && styles.focused]}
      onFocus={() => {
        setFocusedEnd(end);
        // A thumb that has not rested yet would overwrite what is typed.
        if (moved) report(moved);
      }}
      onBlur={() => {
        setFocusedEnd(undefined);
        typing[end].onBlur();
        report(rangeWith(end, entryAt(end, newestDraft.current)));
      }}
    />
  );

  return (
    <View style={fieldStyles.field}>
      <FieldTitle
        img={imageResource}
        imgSize={title === translate('FilterScreen.mileage') ? 20 : 16}
        title={title}
      />
      <View style={styles.entries}>
        {entry(0)}
        <CustomFontTextView style={styles.to}>{translate('To')}</CustomFontTextView>
        {entry(1)}
      </View>
      <RangeTrack
        testID={`${testID}-track`}
        value={moved ?? range}
        minValue={minVal}
        maxValue={maxVal}
        labels={labels}
        onChange={next => setMoved([...next])}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  entries: { flexDirection: 'row', alignItems: 'center', gap: MetricsSizes.large },
  entry: {
    flex: 1,
    height: 42,
    paddingHorizontal: MetricsSizes.xxregular,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.lightGrey,
  },
  focused: { borderColor: Colors.darkGrey },
  to: { color: Colors.subtitleColor },
});
