import { inOnePiece } from '@sellvane/platform/mirror/directed';
import { Pressable, StyleSheet, View } from 'react-native';
import { IC_TIME_CLOCK } from '../Assets/Images';
import { getHoursPassedFormat } from '../Helpers/dates';
import type { Negotiation } from '../Records/Negotiation';
import { Colors } from '../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../Theme/sizes';
import { useClock } from '../Time/useClock';
import { CarSpecCard, specDataOf } from './CarSpecCard';
import { CustomFontTextView } from './CustomFontTextView';
import { IconWithTitle } from './IconWithTitle';
import { ListingImageView } from './ListingImageView';
import { NegotiationStatusChip } from './NegotiationStatusChip';
import { SellerExpectationBand } from './SellerExpectationBand';
import { common_styles } from './styles';

interface NegotiationCardProps {
  negotiation: Negotiation;
  /** The head of the thread: the seller's expectation in place of age and status. */
  detailPage?: boolean;
  onCardPress?: () => void;
}

/** The car that a negotiation is about. */
export function NegotiationCard({ negotiation, detailPage, onCardPress }: NegotiationCardProps) {
  const { id, inventory, created_at, status, initial_seller_expectation } = negotiation;
  const specData = specDataOf(inventory?.inventoriable);
  return (
    <Pressable
      role={onCardPress && 'link'}
      testID={detailPage ? 'negotiation-car' : `negotiation-card-${id}`}
      disabled={!onCardPress}
      onPress={() => onCardPress?.()}
      style={[styles.card, detailPage && common_styles.shadowStyle]}
    >
      <View style={styles.row}>
        <ListingImageView
          imageUrl={inventory?.main_picture?.main}
          assembly={specData.assembly}
          style={detailPage ? styles.smallPicture : styles.picture}
        />
        <View style={styles.details}>
          <CustomFontTextView numberOfLines={1} style={styles.title}>
            {inventory?.full_title}
          </CustomFontTextView>
          <CarSpecCard data={specData} auction />
          {created_at && !detailPage ? (
            <View style={styles.foot}>
              <Age since={created_at} />
              <NegotiationStatusChip status={status?.slug} />
            </View>
          ) : null}
        </View>
      </View>
      {detailPage ? <SellerExpectationBand amount={initial_seller_expectation} /> : null}
    </Pressable>
  );
}

function Age({ since }: { since: string }) {
  const minute = useClock(now => Math.floor(now / 60));
  const age = getHoursPassedFormat(since, minute * 60_000);
  return (
    <IconWithTitle
      icon={IC_TIME_CLOCK}
      text={inOnePiece(age)}
      viewStyle={styles.age}
      imgStyle={styles.clock}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    gap: MetricsSizes.regular,
    paddingHorizontal: MetricsSizes.large,
    paddingVertical: MetricsSizes.xxregular,
    backgroundColor: Colors.white,
  },
  row: { flexDirection: 'row', gap: MetricsSizes.regular },
  picture: { width: 120, height: 115 },
  smallPicture: { width: 84, height: 84 },
  details: { flex: 1, gap: MetricsSizes.small },
  title: { fontFamily: FontFamily.semiBold, fontSize: FontSize.large, lineHeight: 24 },
  foot: { flexDirection: 'row', alignItems: 'center', marginTop: 'auto' },
  age: { flex: 1 },
  clock: { width: 16, height: 16, marginHorizontal: 2 },
});
