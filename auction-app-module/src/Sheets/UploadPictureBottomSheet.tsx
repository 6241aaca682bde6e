import { OverlayContext } from '@sellvane/platform/overlay/Overlay';
import { use } from 'react';
import { type ImageSourcePropType, Pressable, StyleSheet, View } from 'react-native';
import { FontSize, MetricsSizes } from '../Theme/sizes';
import { CustomFontTextView } from '../Widgets/CustomFontTextView';
import { Icon } from '../Widgets/Icon';
import type { SheetContentProps } from './SheetContentProps';

export interface PictureSource {
  id: number;
  slug: string;
  heading: string;
  image: ImageSourcePropType;
}

interface UploadPictureBottomSheetProps extends SheetContentProps {
  bottomSheetListing: PictureSource[];
  /** The opener closes the sheet. */
  onValueSelected: (source: PictureSource) => void;
}

/** Asks where a picture is to come from. */
export function UploadPictureBottomSheet({
  bottomSheetListing,
  onValueSelected,
}: UploadPictureBottomSheetProps) {
  const { titleId } = use(OverlayContext);
  return (
    // It has no title: its few choices say what it is about.
    <View nativeID={titleId} style={styles.row}>
      {bottomSheetListing.map(source => (
        <Pressable
          key={source.id}
          role="button"
          testID={`picture-source-${source.slug}`}
          style={styles.source}
          onPress={() => onValueSelected(source)}
        >
          <Icon img={source.image} size={45} />
          <CustomFontTextView style={styles.caption}>{source.heading}</CustomFontTextView>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  source: { minWidth: 80, alignItems: 'center', gap: MetricsSizes.medium, padding: MetricsSizes.regular },
  caption: { fontSize: FontSize.small },
});
