/*
 * Lists name and value pairs under a heading, and draws nothing, heading included, when there are
 * no lines.
 */
import { View } from 'react-native';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { DetailCard, detailStyles } from './DetailCard';

interface BookingInformationCardProps {
  heading: string;
  /**
   * The id becomes the row's React key, so it must be unique within one card.
   */
  lines: { id: number; name?: string; value: string }[];
}

export function BookingInformationCard({ heading, lines }: BookingInformationCardProps) {
  if (!lines.length) return null;
  // An empty value is shown as '-', so the row does not look cut off.
  return (
    <DetailCard heading={heading}>
      {lines.map(({ id, name, value }) => (
        <View key={id} testID="booking-line" style={detailStyles.row}>
          <CustomFontTextView style={detailStyles.rest}>{name}</CustomFontTextView>
          <CustomFontTextView style={detailStyles.value}>{value || '-'}</CustomFontTextView>
        </View>
      ))}
    </DetailCard>
  );
}
