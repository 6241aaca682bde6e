import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IC_INFO } from '../../Assets/Images';
import { Colors } from '../../Theme/Colors';
import { FontSize, MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { CustomHeader } from '../../Widgets/CustomHeader';
import { Icon } from '../../Widgets/Icon';
import { ScreenFrame } from '../../Widgets/ScreenFrame';

/** Around the form of a preference, and around what stands in its place until it has loaded. */
export function PreferenceFrame({ onReset, children }: { onReset?: () => void; children: ReactNode }) {
  return (
    <ScreenFrame testID="preference-form">
      <CustomHeader
        title={translate('Headers.Select Preferences')}
        menuText={translate('Reset')}
        menuTextClick={onReset}
      />
      <View style={styles.notice}>
        <Icon img={IC_INFO} size={16} />
        <CustomFontTextView style={styles.text}>
          {translate(
            'UpdatePreferences.You will only receive notifications once the cars go live that match your preferences.',
          )}
        </CustomFontTextView>
      </View>
      {children}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: MetricsSizes.regular,
    paddingHorizontal: MetricsSizes.large,
    paddingVertical: MetricsSizes.regular,
    backgroundColor: Colors.preferenceBackgroundColor,
  },
  text: { flex: 1, color: Colors.preferenceTextColor, fontSize: FontSize.small },
});
