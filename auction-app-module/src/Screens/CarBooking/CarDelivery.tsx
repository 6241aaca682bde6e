/*
 * Puts together the two ways of delivery, the receiver's fields and the pictures of both sides of
 * the identity card. All of it works on the one booking that is passed in: the cards and fields
 * get it whole, while the pictures are read from its form and changed through addSide and
 * removeSide.
 */
import { IC_ID_BACK, IC_ID_FRONT } from '../../Assets/Images';
import {
  CAMERA,
  DOOR_STEP_DELIVERY,
  EMIRATE_ID_BACK_SLUG,
  EMIRATE_ID_FRONT_SLUG,
  GALLERY,
  PICK_UP_DELIVERY,
} from '../../Constants/Constants';
import type { DocumentLabel } from '../../Records/Booking';
import { translate } from '../../Translations/translate';
import { FormInput } from '../../Widgets/Inputs/FormInput';
import { AttachmentPicker } from './AttachmentPicker';
import { AttachmentPreview } from './AttachmentPreview';
import { DeliveryCard } from './DeliveryCard';
import { DoorStepFields } from './DoorStepFields';
import { ReceiverFields } from './ReceiverFields';
import { parkedAt } from './rules';
import { Section } from './Section';
import type { StepProps } from './useBooking';

/**
 * The key is the field of the form that holds the file, the slug finds the document label and
 * serves as testID, and the name is a translation key. "as const" keeps them literal types, so
 * that form[key] and translate(name) can be checked.
 */
const SIDES = [
  { key: 'emiratesIdFront', slug: EMIRATE_ID_FRONT_SLUG, icon: IC_ID_FRONT, name: 'BookCar.front' },
  { key: 'emiratesIdBack', slug: EMIRATE_ID_BACK_SLUG, icon: IC_ID_BACK, name: 'BookCar.back' },
] as const;

/** The second step: how the car gets to whom. */
export function CarDelivery({ booking, imageLabels }: StepProps & { imageLabels: DocumentLabel[] }) {
  const { offer, form, addSide, removeSide } = booking;
  return (
    <>
      <DeliveryCard
        booking={booking}
        delivery={DOOR_STEP_DELIVERY}
        title={translate('BookCar.doorStepDelivery')}
      >
        <DoorStepFields booking={booking} />
      </DeliveryCard>
      <DeliveryCard booking={booking} delivery={PICK_UP_DELIVERY} title={translate('BookCar.selfPickUp')}>
        <FormInput
          title={translate('BookCar.address')}
          value={parkedAt(offer, ' ')}
          editable={false}
          hideSeprator
        />
      </DeliveryCard>
      <ReceiverFields booking={booking} />
      <Section title={translate('BookCar.emiratesID')}>
        {SIDES.map(({ key, slug, icon, name }) => {
          // Each side has one place: a file, even one that is still uploading, takes the place of
          // its picker, so it has to be removed before another can be picked. Of the picked files
          // only the first is used, and an empty list changes nothing.
          const file = form[key];
          // Without a label for this slug the id is undefined, and the picture is still added.
          const labelId = imageLabels.find(label => label.slug === slug)?.id;
          return file ? (
            <AttachmentPreview key={key} testID={slug} file={file} onRemove={() => removeSide(file)} />
          ) : (
            <AttachmentPicker
              key={key}
              testID={`${slug}-pick`}
              icon={icon}
              title={`${translate('BookCar.upload')} ${translate(name)} ${translate('BookCar.ofEmirateID')}`}
              note={translate('BookCar.uploadProofId')}
              sources={[GALLERY, CAMERA]}
              onPicked={([picked]) => picked && addSide(key, picked, labelId)}
            />
          );
        })}
      </Section>
    </>
  );
}
