/*
 * Shows the booked car, where it is parked and the drop-off point, each as a line that appears
 * only when its data is there. The point can also be copied to the clipboard, with a toast for the
 * outcome.
 */
import { inOnePiece } from '@sellvane/platform/mirror/directed';
import { setStringAsync } from 'expo-clipboard';
import { IC_COPY_TEXT, IC_DROP_OFF_LOCATION, IC_INVENTORY_TAG, IC_LOCATION_TAG } from '../../Assets/Images';
import { getNameOfBookedCar } from '../../Helpers/carNames';
import { showToastMessage } from '../../Helpers/showToastMessage';
import type { Booking } from '../../Records/Booking';
import { translate } from '../../Translations/translate';
import { ClickableIcon } from '../../Widgets/Icon';
import { DetailCard } from './DetailCard';
import { InventoryLine } from './InventoryLine';

export function InventoryAndLocationInfoCard({ booking }: { booking: Booking }) {
  const { inventory, receiver_address: address, longitude, latitude = '' } = booking;
  // Longitude alone decides whether there is a point; an empty string counts as none.
  if (!inventory && !address && !longitude) return null;

  const copyPoint = async () => {
    // A rejected write becomes false, so it ends in the same failure toast as a write that reports
    // false. The copied text has a comma, as in '55.2,25.1', where the screen shows a space.
    const isCopied = await setStringAsync(`${longitude},${latitude}`).catch(() => false);
    showToastMessage(undefined, isCopied ? translate('BookCar.copyToClipboard') : undefined, !isCopied);
  };

  // Without a car the heading is undefined and DetailCard leaves it out. A line is set apart only
  // if one stands above it: the address looks for the car, the point for the car or the address.
  return (
    <DetailCard heading={inventory && translate('BookCar.inventory')}>
      {inventory ? <InventoryLine icon={IC_INVENTORY_TAG} text={getNameOfBookedCar(inventory.car)} /> : null}
      {address ? (
        <InventoryLine
          icon={IC_LOCATION_TAG}
          caption={translate('BookCar.parkedAt')}
          text={address}
          isSeparated={Boolean(inventory)}
        />
      ) : null}
      {longitude ? (
        <InventoryLine
          icon={IC_DROP_OFF_LOCATION}
          caption={translate('BookCar.dropOffLocation')}
          text={inOnePiece(`${longitude} ${latitude}`)}
          isSeparated={Boolean(inventory || address)}
        >
          <ClickableIcon
            testID="booking-copy-point"
            img={IC_COPY_TEXT}
            label={translate('BookCar.copy')}
            onPress={copyPoint}
          />
        </InventoryLine>
      ) : null}
    </DetailCard>
  );
}
