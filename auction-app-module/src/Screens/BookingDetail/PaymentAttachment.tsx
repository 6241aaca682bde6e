/*
 * Lists uploaded papers under a heading, one pressable row for each, and opens the pressed one in
 * the gallery. The same card serves payment proofs and identity documents, which differ only in
 * how a row gets its caption.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import { IC_HIDE_PASSWORD, IC_OPEN_FOLDER } from '../../Assets/Images';
import { EMIRATE_ID_BACK_SLUG, EMIRATE_ID_FRONT_SLUG } from '../../Constants/Constants';
import { GALLERY } from '../../Constants/RouteNames';
import { getImagesForGallery } from '../../Helpers/pictures';
import { openAnother } from '../../Navigation/navigateUsingHook';
import type { Attachment } from '../../Records/Booking';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { Icon } from '../../Widgets/Icon';
import { DetailCard, detailStyles } from './DetailCard';

interface PaymentAttachmentProps {
  heading: string;
  /**
   * Undefined is allowed, so callers can pass an optional field of the booking as it is; it is
   * treated like an empty list.
   */
  attachments: Attachment[] | undefined;
}

/** Uploaded papers. Each opens in the gallery. */
export function PaymentAttachment({ heading, attachments }: PaymentAttachmentProps) {
  const navigation = useNavigation();
  // This return has to stay below useNavigation, since hooks must run in the same order on every
  // render, with or without attachments.
  if (!attachments?.length) return null;

  // The slug of the label picks a translated caption for the front and back of the identity card.
  // Other papers, and those without a label, go by their file name.
  const captionOf = ({ label, file_name }: Attachment) => {
    if (label?.slug === EMIRATE_ID_FRONT_SLUG) return translate('BookCar.frontImage');
    return label?.slug === EMIRATE_ID_BACK_SLUG ? translate('BookCar.backImage') : file_name;
  };

  // An empty url falls through to original, which a ?? would not do. The gallery gets just the
  // pressed paper, so the index is 0 whichever row was pressed.
  const open = ({ url, original }: Attachment) =>
    openAnother(navigation, GALLERY, {
      images: getImagesForGallery([{ original: url || original }]),
      index: 0,
    });

  // The position serves as the key; the rows hold no state of their own that a changed order could
  // mix up.
  return (
    <DetailCard heading={heading}>
      {attachments.map((attachment, position) => (
        <Pressable
          key={position}
          role="button"
          testID="booking-attachment"
          onPress={() => open(attachment)}
          style={[detailStyles.row, styles.file]}
        >
          <Icon img={IC_OPEN_FOLDER} />
          <CustomFontTextView numberOfLines={1} style={detailStyles.rest}>
            {captionOf(attachment)}
          </CustomFontTextView>
          <Icon img={IC_HIDE_PASSWORD} />
        </Pressable>
      ))}
    </DetailCard>
  );
}

const styles = StyleSheet.create({
  file: {
    minHeight: 46,
    paddingHorizontal: MetricsSizes.xxregular,
    borderRadius: 5,
    backgroundColor: Colors.paymentProofCardColor,
  },
});
