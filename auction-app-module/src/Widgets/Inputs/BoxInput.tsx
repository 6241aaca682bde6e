import { capitalizeWords } from '@sellvane/platform/capitalizeWords';
import { useState } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { FontSize, MetricsSizes } from '../../Theme/sizes';
import { CustomFontTextView } from '../CustomFontTextView';
import { TextEntry } from './TextEntry';

interface BoxInputProps extends Omit<TextInputProps, 'style' | 'onFocus' | 'onBlur'> {
  inFocusColor: string;
}

/** A boxed field whose placeholder also lies across its upper border. */
export function BoxInput({ inFocusColor, ...input }: BoxInputProps) {
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={styles.box}>
      <TextEntry
        aria-label={input.placeholder}
        {...input}
        style={styles.entry}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      />
      <CustomFontTextView style={[styles.label, isFocused && { color: inFocusColor }]}>
        {capitalizeWords(input.placeholder)}
      </CustomFontTextView>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 60,
    marginTop: MetricsSizes.large,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.grayInputColor,
  },
  entry: { flex: 1, paddingHorizontal: MetricsSizes.large },
  label: {
    position: 'absolute',
    top: -10,
    left: MetricsSizes.large,
    paddingHorizontal: MetricsSizes.tiny,
    backgroundColor: Colors.white,
    color: Colors.fontColorGray,
    fontSize: FontSize.small,
  },
});
