import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { MainHeading } from '../../Widgets/MainHeader';

/** The heading and the box around a card within the page. */
export function InlineCard({
  borderColor = Colors.dividerColor,
  children,
}: {
  borderColor?: string;
  children: ReactNode;
}) {
  return (
    <>
      <MainHeading headingTitle="OfferDetail.offerInformation" />
      <View style={[styles.box, { borderColor }]}>{children}</View>
    </>
  );
}

const styles = StyleSheet.create({
  box: { gap: MetricsSizes.xxregular, padding: MetricsSizes.xxregular, borderWidth: 1.5, borderRadius: 10 },
});
