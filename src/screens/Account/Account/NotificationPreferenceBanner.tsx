import { directed } from '@sellvane/platform/mirror/directed';
import { useFingerGuard } from '@sellvane/platform/overlay/fingerGuard';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { CloseButton } from '#/components/CloseButton';
import { IntroLeadsLogo1 } from '#/components/icons/IntroLeadsLogo1';
import { HStack, Text, VStack } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { useRoutes } from '#/core/routes';
import { getShowNotificationBanner, setShowNotificationBanner, useKept } from '#/core/storage';
import { translate } from '#/core/texts';

/** Points to the notification preferences until it was tapped or closed once on this device. */
export function NotificationPreferenceBanner() {
  const routes = useRoutes();
  const [visibility, setVisibility] = useKept(getShowNotificationBanner, setShowNotificationBanner);
  // What stands below it moves up.
  useFingerGuard(visibility);

  if (visibility !== 'visible') return null;

  const hide = () => setVisibility('hidden');

  return (
    <HStack
      mt="$3"
      mx="$4"
      $md-mx="$0"
      borderWidth="$1"
      borderColor="$grey100"
      borderRadius={8}
      overflow="hidden"
    >
      <LinearGradient
        style={StyleSheet.absoluteFill}
        colors={['#FEEDED', '#FFF']}
        start={{ x: directed(1, 0), y: 0.5 }}
        end={{ x: directed(0, 1), y: 1 }}
      />
      <PressableWithEffect
        testID="notification-banner"
        flex={1}
        flexDirection="row"
        alignItems="center"
        gap="$3"
        p="$3"
        pe="$0"
        pressedBgColor="transparent"
        onPress={() => {
          routes.open('NotificationPreference');
          hide();
        }}
      >
        <IntroLeadsLogo1 width={65} height={62} imageWidth={225} imageHeight={225} />
        <VStack flex={1}>
          <Text fontFamily="$heading" $xs-fontSize={16} color="$grey900" textAlign="left">
            {translate('account_screen.notification.setNotificationPreferences')}
          </Text>
          <Text variant="note" color="$grey600" textAlign="left">
            {translate('account_screen.notification.banner_desc')}
          </Text>
        </VStack>
      </PressableWithEffect>
      <CloseButton testID="notification-banner-close" alignSelf="flex-start" m="$3" ms="$1" onPress={hide} />
    </HStack>
  );
}
