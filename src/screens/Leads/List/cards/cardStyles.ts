import { StyleSheet } from 'react-native';
import { tokens } from '#/components/kit';

const { colors, fonts } = tokens;

const text = { fontFamily: fonts.body, color: colors.textLight900, textAlign: 'left' } as const;
const date = { ...text, fontSize: 12, lineHeight: 18 };
const picture = (side: number) =>
  ({ width: side, height: side, borderRadius: 6, overflow: 'hidden' }) as const;
const tag = {
  fontFamily: fonts.mono,
  fontSize: 12,
  lineHeight: 18,
  color: colors.coolGray700,
  paddingHorizontal: 8,
  paddingVertical: 2,
  borderRadius: 4,
  overflow: 'hidden',
} as const;

export const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: picture(96),
  rentalPicture: picture(90),
  widePicture: picture(72),
  lines: { flex: 1, minHeight: 114, justifyContent: 'space-between' },
  rentalLines: { flex: 1, gap: 4 },
  wideLines: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  // Large letters send the date to a line of its own.
  nameLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  priceLine: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  name: {
    ...text,
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: '50%',
    fontFamily: fonts.heading,
    fontSize: 16,
    lineHeight: 26,
  },
  wideName: { ...text, flex: 1, fontFamily: fonts.heading, fontSize: 14, lineHeight: 22 },
  date: { ...date, color: colors.grey300 },
  unreadDate: { ...date, color: colors.blue400 },
  car: { ...text, fontFamily: fonts.medium, fontSize: 14, lineHeight: 21 },
  wideCar: { ...text, fontFamily: fonts.medium, fontSize: 12, lineHeight: 18 },
  fact: { ...text, fontSize: 12, lineHeight: 18, marginEnd: 8 },
  currency: { ...text, fontFamily: fonts.medium, fontSize: 10 },
  price: { ...text, fontFamily: fonts.medium, fontSize: 14, lineHeight: 20 },
  tag: { ...tag, backgroundColor: colors.blueGray200 },
  noTag: { ...tag, backgroundColor: colors.light100 },
});
