/*
 * Draws a placeholder for a negotiation: one card and four outlined bubbles on alternating sides.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { NegotiationShimmer } from '../../Widgets/NegotiationShimmer';
import { bubbleSides } from './ChatViewDesign';

/**
 * Borrowed from the real chat, so the bubbles don't change sides or width when the offers replace
 * them.
 */
const { mine, sellers } = bubbleSides;

export function NegotiationDetailShimmer() {
  // Index keys are enough, as this list never changes.
  return (
    <>
      <NegotiationShimmer count={1} shadow />
      <View style={styles.chat}>
        {[mine, sellers, mine, sellers].map((side, index) => (
          <View key={index} style={[styles.bubble, side]} />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  chat: { flex: 1, gap: MetricsSizes.regular, padding: MetricsSizes.large },
  bubble: { height: 66, borderWidth: 1, borderRadius: 12, borderColor: Colors.lightOrangeColor },
});
