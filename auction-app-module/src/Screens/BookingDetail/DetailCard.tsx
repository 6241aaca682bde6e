/*
 * Gives the cards of the booking detail a common frame with an optional heading, and exports the
 * row and text styles that their contents share, so a change here reaches all of those cards.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../../Theme/sizes';
import { Card } from '../../Widgets/Card';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';

/**
 * A missing or empty heading draws no element at all, so the card's gap adds no blank space above
 * the children.
 */
export function DetailCard({ heading, children }: { heading?: string; children: ReactNode }) {
  return (
    <Card style={styles.card}>
      {heading ? (
        <CustomFontTextView role="heading" style={styles.heading}>
          {heading}
        </CustomFontTextView>
      ) : null}
      {children}
    </Card>
  );
}

/**
 * Within a row, rest takes the width that icons and values leave over.
 */
export const detailStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: MetricsSizes.xxregular },
  rest: { flex: 1 },
  caption: { fontSize: FontSize.small, color: Colors.subtitleColor },
  value: { fontFamily: FontFamily.semiBold },
});

const styles = StyleSheet.create({
  card: {
    gap: MetricsSizes.xxregular,
    paddingVertical: MetricsSizes.large,
    paddingHorizontal: MetricsSizes.large,
  },
  heading: { fontFamily: FontFamily.semiBold, fontSize: FontSize.small, color: Colors.subtitleColor },
});
