import type { ReactNode } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { IconDisc } from '../../Widgets/Inputs/FieldTitle';
import { shared } from './styles';

interface SectionProps {
  title: string;
  icon?: ImageSourcePropType;
  children: ReactNode;
}

export function Section({ title, icon, children }: SectionProps) {
  return (
    <View style={styles.section}>
      <View style={shared.row}>
        <IconDisc img={icon} size={16} tintColor={Colors.primary} />
        <CustomFontTextView role="heading" style={shared.strong}>
          {title}
        </CustomFontTextView>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: MetricsSizes.regular },
});
