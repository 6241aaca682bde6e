import { StyleSheet } from 'react-native';
import { FontFamily, FontSize } from '../Theme/sizes';
import { useTexts, type TextKey } from '../Translations/useTexts';
import { CustomFontTextView } from './CustomFontTextView';

export function MainHeading({ headingTitle }: { headingTitle: TextKey }) {
  const t = useTexts();
  return (
    <CustomFontTextView role="heading" style={styles.heading}>
      {t(headingTitle)}
    </CustomFontTextView>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 24, marginBottom: 12, fontFamily: FontFamily.semiBold, fontSize: FontSize.large },
});
