/*
 * Shows the inspection comment under its heading, with its words capitalised.
 */
import { capitalizeWords } from '@sellvane/platform/capitalizeWords';
import { StyleSheet } from 'react-native';
import { Colors } from '../../../Theme/Colors';
import { CustomFontTextView } from '../../../Widgets/CustomFontTextView';
import { MainHeading } from '../../../Widgets/MainHeader';

export function CarComments({ comment }: { comment: string }) {
  return (
    <>
      <MainHeading headingTitle="OfferDetail.carComments" />
      <CustomFontTextView style={styles.comment}>{capitalizeWords(comment)}</CustomFontTextView>
    </>
  );
}

/**
 * The negative margin pulls the text 6 units up towards the heading, narrowing the gap between
 * them.
 */
const styles = StyleSheet.create({
  comment: { marginTop: -6, lineHeight: 22, color: Colors.lightdarkGrey },
});
