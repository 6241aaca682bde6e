/*
 * Shows a web page under the app's header, with the address and the title taken from the route's
 * parameters. The address is checked before a frame is made at all, and the frame gets the same
 * check for what the page wants to open later. A missing or foreign address gives an error message
 * in place of the frame.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { WebFrame } from '@sellvane/platform/webPage/WebFrame';
import { BackHandler, StyleSheet, View } from 'react-native';
import { isBackOfficeAddress } from '../../Api/getBaseUrl';
import { IC_NO_OFFER } from '../../Assets/Images';
import type { WEBVIEW } from '../../Constants/RouteNames';
import { goBack } from '../../Navigation/navigateUsingHook';
import { useParams } from '../../Navigation/params';
import { Colors } from '../../Theme/Colors';
import { translate } from '../../Translations/translate';
import { CustomHeader } from '../../Widgets/CustomHeader';
import { Loader } from '../../Widgets/Loader';
import { LoadFailure } from '../../Widgets/LoadFailure';
import { NoResults } from '../../Widgets/NoResults';
import { ScreenFrame } from '../../Widgets/ScreenFrame';

/** A page of the back office, such as a receipt. No other site may appear under the app's header. */
export function WebViewScreen() {
  const navigation = useNavigation();
  const { url, title } = useParams<typeof WEBVIEW>();

  // Holds the hardware back button only while the screen has the focus. Returning true ends the
  // handling here; otherwise the press would go on to earlier listeners or to the system's
  // default.
  useFocusEffect(() => {
    const press = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack(navigation);
      return true;
    });
    return () => press.remove();
  });

  return (
    <ScreenFrame testID="auction-web-page">
      <CustomHeader title={title} />
      {url && isBackOfficeAddress(url) ? (
        <WebFrame
          source={url}
          title={title}
          mayOpen={isBackOfficeAddress}
          loader={
            <View style={styles.cover}>
              <Loader loading message={`${translate('OfferDetail.pleaseWait')}...`} />
            </View>
          }
          renderFailure={reload => (
            <View style={styles.cover}>
              <LoadFailure onRetry={reload} />
            </View>
          )}
        />
      ) : (
        <NoResults
          imageResource={IC_NO_OFFER}
          title={translate('Errors.somethingWrong')}
          color={Colors.white}
        />
      )}
    </ScreenFrame>
  );
}

/**
 * Lies over the whole frame, in opaque white, so a page half loaded or failed does not show
 * through.
 */
const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'center',
    paddingBottom: 100,
    backgroundColor: Colors.white,
  },
});
