/*
 * Shows where the car is parked, and asks for the city and the address it goes to. Both answers
 * are sent to the form through change, and come back as props. Once a city is chosen, a link opens
 * the map on another screen. That screen gets a starting place but no callback, and this component
 * only reads form.pin.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import { IC_MAP_PIN } from '../../Assets/Images';
import { DOOR_STEP_DELIVERY } from '../../Constants/Constants';
import { BOOK_CAR, PIN_LOCATION_SCREEN } from '../../Constants/RouteNames';
import { navigateUsingHook } from '../../Navigation/navigateUsingHook';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { Icon } from '../../Widgets/Icon';
import { FormInput } from '../../Widgets/Inputs/FormInput';
import { SingleSelectInputField } from '../../Widgets/Inputs/SingleSelectInputField';
import { getBookingExpenses, getDoorStepDeliveryLocations } from './expenses';
import { parkedAt } from './rules';
import { shared } from './styles';
import type { StepProps } from './useBooking';

/** Where the car is to be brought. */
export function DoorStepFields({ booking: { offer, form, change } }: StepProps) {
  const navigation = useNavigation();
  // Only undefined means that no city is chosen. This one test brings the frame and the action
  // button of the address as well as the link to the map, so they appear together.
  const hasCity = form.selectedLocation !== undefined;

  const openMap = () => {
    // The centre of the place goes before the pin when the form has both. With neither, the map
    // gets an empty list and not a list that holds undefined.
    const earlier = form.placeCentre ?? form.pin;
    navigateUsingHook(navigation, PIN_LOCATION_SCREEN, {
      selectedValues: earlier ? [earlier] : [],
      route: BOOK_CAR,
    });
  };

  // The cities are worked out from the door-step fees of this offer. City and address are sent as
  // separate actions, so what a new city does to a typed address is decided where change is
  // handled, and not here.
  return (
    <>
      <FormInput title={translate('BookCar.currentLocation')} value={parkedAt(offer, ' ')} editable={false} />
      <SingleSelectInputField
        testID="booking-city"
        title={translate('BookCar.deliveryLocation')}
        showBottomSheet
        options={getDoorStepDeliveryLocations(getBookingExpenses(offer.booking_expenses)[DOOR_STEP_DELIVERY])}
        selectedValue={form.selectedLocation}
        onItemPress={city => change({ type: 'cityChosen', city })}
      />
      <FormInput
        testID="booking-address"
        title={translate('BookCar.address')}
        placeholder={translate('FormRequiredFields.enterAddress')}
        multiline
        hideSeprator
        value={form.doorStepDeliveryAddress}
        onChangeText={text => change({ type: 'addressTyped', text })}
        showActionButton={hasCity}
        boxInputStyle={hasCity && styles.box}
        textInputStyle={styles.address}
      />
      {hasCity && (
        <Pressable role="link" testID="booking-add-pin" style={styles.link} onPress={openMap}>
          <Icon img={IC_MAP_PIN} size={16} tintColor={Colors.primary} />
          <CustomFontTextView style={[shared.strong, styles.linkText]}>Add Pin Location</CustomFontTextView>
        </Pressable>
      )}
    </>
  );
}

/**
 * On Android a multiline field centres its text vertically unless textAlignVertical says
 * otherwise, so the address would start halfway down its box. The link's height of 44 gives the
 * finger more to hit than the icon of 16.
 */
const styles = StyleSheet.create({
  box: {
    marginTop: MetricsSizes.medium,
    paddingLeft: MetricsSizes.regular,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: Colors.lightGrey,
  },
  address: { minHeight: 64, textAlignVertical: 'top' },
  link: {
    minHeight: 44,
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: MetricsSizes.medium,
  },
  linkText: { color: Colors.primary },
});
