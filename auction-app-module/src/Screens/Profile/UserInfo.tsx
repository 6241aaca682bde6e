/*
 * Sets a person's name above their email, each cut to a single line, for use beside a picture or
 * centred below one.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../../Theme/sizes';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';

interface UserInfoProps {
  name: string | undefined;
  email: string | undefined;
  nameSize?: number;
  isCentred?: boolean;
}

export function UserInfo({ name, email, nameSize = FontSize.large, isCentred }: UserInfoProps) {
  return (
    <View testID="user-info" style={[styles.lines, isCentred && styles.centred]}>
      <CustomFontTextView numberOfLines={1} style={[styles.name, { fontSize: nameSize }]}>
        {name}
      </CustomFontTextView>
      <CustomFontTextView numberOfLines={1} style={styles.email}>
        {email}
      </CustomFontTextView>
    </View>
  );
}

/**
 * In a row, flexShrink lets long text give way to the picture beside it instead of pushing past
 * the edge; in a centred column, maxWidth holds it to the parent's width.
 */
const styles = StyleSheet.create({
  lines: { flexShrink: 1, maxWidth: '100%', gap: MetricsSizes.tiny },
  centred: { alignItems: 'center' },
  name: { fontFamily: FontFamily.semiBold },
  email: { color: Colors.subtitleColor },
});
