import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { useQuestionGuard } from '@sellvane/platform/overlay/fingerGuard';
import { StyleSheet, View } from 'react-native';
import { IC_DOWNLOAD } from '../../Assets/Images';
import { CAMERA, GALLERY } from '../../Constants/Constants';
import { useContentWidth } from '../../Helpers/window';
import { MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { AttachmentPicker } from './AttachmentPicker';
import { AttachmentPreview } from './AttachmentPreview';
import { BankCard } from './BankCard';
import type { StepProps } from './useBooking';

/** Two proofs leave the edge of the upload box in sight on a small phone. */
const PROOF_WIDTH = 130;
const LEAST_BOX_WIDTH = 190;

/** The proofs of payment side by side, and after them the box that asks for more. */
export function PaymentAttachmentPicker({
  booking: { form, pickProofs, addProofs, removeProof },
}: StepProps) {
  const taken = 2 * MetricsSizes.large + form.proofs.length * (PROOF_WIDTH + MetricsSizes.regular);
  const boxWidth = Math.max(LEAST_BOX_WIDTH, useContentWidth() - taken);
  return (
    <ScrollView horizontal style={styles.strip} contentContainerStyle={styles.tiles}>
      {form.proofs.map(file => (
        <View key={file.key} style={styles.proof}>
          <AttachmentPreview testID="payment-proof" file={file} onRemove={() => removeProof(file)} />
        </View>
      ))}
      <View style={{ width: boxWidth }}>
        <AttachmentPicker
          testID="payment-proof-pick"
          icon={IC_DOWNLOAD}
          title={translate('BookCar.uploadPaymentProof')}
          note={translate('BookCar.paymentProofCompulsory')}
          sources={[CAMERA, GALLERY]}
          multiple
          onAsking={pickProofs}
          onPicked={addProofs}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // It runs to the edges of the screen.
  strip: { marginHorizontal: -MetricsSizes.large },
  tiles: { paddingHorizontal: MetricsSizes.large, gap: MetricsSizes.regular },
  proof: { width: PROOF_WIDTH },
});

/** The third step: where the money goes, and the proof that it went. */
export function Payment({ booking }: StepProps) {
  // Its "Proceed" lies where that of the step before was, and books the car.
  useQuestionGuard();
  return (
    <>
      <BankCard />
      <PaymentAttachmentPicker booking={booking} />
    </>
  );
}
