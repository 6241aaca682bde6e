import { Pressable, type PressableStateCallbackType, StyleSheet } from 'react-native';
import { tokens } from '#/components/kit';
import { LeadItem, type LeadItemProps } from './cards/LeadItem';
import { RentalLeadItem } from './cards/RentalLeadItem';

interface LeadRowProps extends LeadItemProps {
  isRental: boolean;
  hasRule: boolean;
  onPress: () => void;
}

/** Rows and cards are plain views with ready-made styles: a flick draws dozens of them in a second. */
export function LeadRow({ lead, read, isLarge, isRental, hasRule, onPress }: LeadRowProps) {
  const Card = isRental ? RentalLeadItem : LeadItem;
  const look = ({ pressed }: PressableStateCallbackType) => [
    styles.row,
    hasRule && styles.rule,
    hasRule && isLarge && styles.inCard,
    pressed && styles.pressed,
  ];
  return (
    <Pressable testID={`lead-card-${lead.lead_id}`} role="button" style={look} onPress={onPress}>
      <Card lead={lead} read={read} isLarge={isLarge} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    // Only a larger system font makes it higher.
    minHeight: 131,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: tokens.colors.white,
  },
  rule: { borderBottomWidth: 1, borderColor: tokens.colors.grey100 },
  // Wide windows have the list in a card, which keeps it clear of the edge.
  inCard: { paddingStart: 0 },
  pressed: { backgroundColor: tokens.colors.grey50 },
});
