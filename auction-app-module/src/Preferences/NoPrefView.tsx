import { type ImageSourcePropType, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Colors } from '../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../Theme/sizes';
import { translate } from '../Translations/translate';
import { Button } from '../Widgets/Button';
import { CustomFontTextView } from '../Widgets/CustomFontTextView';
import { Icon } from '../Widgets/Icon';

interface NoPrefViewProps {
  icon: ImageSourcePropType;
  handleAddNew?: () => void;
  backgroundColor?: string;
}

export function NoPrefView({ icon, handleAddNew, backgroundColor }: NoPrefViewProps) {
  const minHeight = useWindowDimensions().height / (backgroundColor ? 1.8 : 1.5);
  return (
    <View
      style={[styles.block, { minHeight, backgroundColor: backgroundColor ?? Colors.calenderEmptyColor }]}
    >
      <Icon img={icon} style={styles.picture} />
      <CustomFontTextView style={styles.title}>
        {translate('UpdatePreferences.No_Pref_Title')}
      </CustomFontTextView>
      <CustomFontTextView style={styles.message}>
        {translate('UpdatePreferences.No_Pref_Message')}
      </CustomFontTextView>
      {handleAddNew && (
        <Button testID="set-preferences" style={styles.button} onPress={handleAddNew}>
          {translate('UpdatePreferences.set_Preference')}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', justifyContent: 'center', gap: MetricsSizes.medium },
  picture: { width: 200, height: 150 },
  title: { fontFamily: FontFamily.semiBold, fontSize: FontSize.large, textAlign: 'center' },
  message: { maxWidth: 300, color: '#9F9F9F', textAlign: 'center' },
  button: { marginTop: MetricsSizes.large, paddingHorizontal: MetricsSizes.extraLarge },
});
