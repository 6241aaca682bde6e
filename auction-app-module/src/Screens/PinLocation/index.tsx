import { useNavigation } from '@react-navigation/native';
import { isDrawnByBrowser } from '@sellvane/platform/device';
import { lazyPart } from '@sellvane/platform/navigation/lazyScreen';
import { ShieldAfterChange } from '@sellvane/platform/overlay/ShieldAfterChange';
import { StyleSheet, View } from 'react-native';
import { IC_MY_LOCATION, IC_NO_RESULT } from '../../Assets/Images';
import { ConfigManager } from '../../Config/ConfigManager';
import { BOOK_CAR, type PIN_LOCATION_SCREEN } from '../../Constants/RouteNames';
import { navigateUsingHook } from '../../Navigation/navigateUsingHook';
import { useParams } from '../../Navigation/params';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { CustomHeader } from '../../Widgets/CustomHeader';
import { ClickableIcon } from '../../Widgets/Icon';
import { Loader } from '../../Widgets/Loader';
import { LoadFailure } from '../../Widgets/LoadFailure';
import { NoResults } from '../../Widgets/NoResults';
import { ScreenFrame } from '../../Widgets/ScreenFrame';
import { usePin } from './usePin';

const PinMap = lazyPart(() => import('./PinMap'), 'PinMap', <Loader loading />, LoadFailure);

/** Lets the bidder mark where a car is to be delivered, and hands the point to the screen that asked. */
export function PinLocationScreen() {
  const navigation = useNavigation();
  const { selectedValues, route = BOOK_CAR } = useParams<typeof PIN_LOCATION_SCREEN>();
  const { chosen, isGranted, goToMyLocation, map } = usePin(selectedValues?.[0]);

  const finish = () =>
    navigateUsingHook(navigation, route, { locationCoOrdinates: chosen ? { coordinate: chosen } : {} });

  return (
    <ScreenFrame testID="pin-location">
      <CustomHeader title="Select Location" menuText="Done" menuTextClick={finish} />
      <View style={styles.area}>
        {ConfigManager.canDrawMap ? (
          <PinMap {...map} />
        ) : (
          <NoResults
            imageResource={IC_NO_RESULT}
            title={chosen && `${chosen.latitude.toFixed(5)}, ${chosen.longitude.toFixed(5)}`}
            subTitle={translate('BookCar.mapUnavailable')}
            color={Colors.transparent}
          />
        )}
        {/* Whoever taps as the map goes to the device has aimed at another place. */}
        <ShieldAfterChange of={map.focus.latitude} />
        {isGranted && (
          <View style={styles.myLocation}>
            <ClickableIcon
              testID="pin-my-location"
              img={IC_MY_LOCATION}
              size={24}
              label={translate('BookCar.myLocation')}
              onPress={goToMyLocation}
            />
          </View>
        )}
      </View>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'center' },
  myLocation: {
    position: 'absolute',
    right: MetricsSizes.large,
    // Google's map has its zoom buttons in the corner.
    bottom: isDrawnByBrowser ? 30 : 110,
    padding: MetricsSizes.small,
    borderRadius: 25,
    backgroundColor: Colors.white,
    boxShadow: '0 1px 4px rgba(0,0,0,0.3)',
  },
});
