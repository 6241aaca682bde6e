import { StyleSheet, View } from 'react-native';
import { IC_IMAGE_VIEW_ICON } from '../../../Assets/Images';
import { inLayoutLanguage } from '../../../Helpers/report';
import type { Checkpoint } from '../../../Records/InspectionReport';
import { Colors } from '../../../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../../../Theme/sizes';
import { translate } from '../../../Translations/translate';
import { CustomFontTextView } from '../../../Widgets/CustomFontTextView';
import { ClickableIcon } from '../../../Widgets/Icon';
import { useOpenPictures } from './useOpenPictures';

export function IndividualItem({ checkpoint, isShaded }: { checkpoint: Checkpoint; isShaded: boolean }) {
  const openPictures = useOpenPictures();
  const {
    question,
    question_tld,
    answer,
    answer_tld,
    color_code,
    report_checkpoint_pictures: pictures = [],
  } = checkpoint;
  return (
    <View style={[styles.row, isShaded && styles.shaded]}>
      <CustomFontTextView style={styles.text}>{inLayoutLanguage(question, question_tld)}</CustomFontTextView>
      <View style={styles.finding}>
        <CustomFontTextView
          style={[
            styles.text,
            styles.answer,
            answer ? styles.given : null,
            { color: color_code || Colors.lightdarkGrey },
          ]}
        >
          {!answer || answer === '00' ? 'N/A' : inLayoutLanguage(answer, answer_tld)}
        </CustomFontTextView>
        {pictures.length > 0 && (
          <View style={styles.pictures}>
            <ClickableIcon
              img={IC_IMAGE_VIEW_ICON}
              size={25}
              label={translate('Controls.picture')}
              testID="checkpoint-pictures"
              onPress={() => openPictures(pictures)}
            />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: MetricsSizes.regular,
    paddingHorizontal: MetricsSizes.xxregular,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.lightBorderColor,
  },
  shaded: { backgroundColor: Colors.boxBackground },
  finding: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1, marginVertical: MetricsSizes.medium, fontSize: FontSize.small },
  answer: { textAlign: 'right' },
  given: { fontFamily: FontFamily.semiBold },
  // The icon itself, not its touch area, ends where the answers do.
  pictures: { marginRight: -8 },
});
