/*
 * Shows the disclaimer cut to three lines, with a link below that switches between the short and
 * the full text.
 */
import { capitalizeWords } from '@sellvane/platform/capitalizeWords';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '../../../Theme/Colors';
import { FontSize } from '../../../Theme/sizes';
import { CustomFontTextView } from '../../../Widgets/CustomFontTextView';
import { MainHeading } from '../../../Widgets/MainHeader';
import { ShowMoreLink } from './ShowMoreLink';

export function CarDisclaimer({ disclaimer }: { disclaimer: string }) {
  // Shared with the link, which gets both value and setter. It starts closed, and `numberOfLines`
  // of 0 means no limit, so true shows the whole text.
  const [showMore, setShowMore] = useState(false);
  return (
    <>
      <MainHeading headingTitle="OfferDetail.carDisclaimer" />
      <CustomFontTextView numberOfLines={showMore ? 0 : 3} style={styles.text}>
        {capitalizeWords(disclaimer)}
      </CustomFontTextView>
      <ShowMoreLink showMore={showMore} setShowMore={setShowMore} />
    </>
  );
}

const styles = StyleSheet.create({
  text: {
    marginTop: -6,
    fontSize: FontSize.small,
    lineHeight: 19,
    color: Colors.lightdarkGrey,
  },
});
