import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { isDrawnByAndroid, isDrawnByBrowser } from '@sellvane/platform/device';
import { freezeOnBlur } from '@sellvane/platform/navigation/FreezeWhileHidden';
import { useGuardNewScreens } from '@sellvane/platform/navigation/useGuardNewScreens';
import { AUCTION_APP_ROUTES } from 'auction-app-module';
import type { ReactElement } from 'react';
import { BackButton } from '#/components/BackButton';
import { Dialog } from '#/components/Dialog';
import { ScreenErrorHandler } from '#/components/ErrorHandler';
import { Toast } from '#/components/Toast';
import { routeName, type ScreenKey, titleOf } from '#/core/routes';
import { useLogout } from '#/core/session';
import { translate } from '#/core/texts';
import { useInitialiseNotificationHandler } from '#/features/links';
import { OpsDialog } from '#/features/products/OpsDialog';
import { useIsUserLoggedIn, useRefreshRightsOnReturn } from '#/features/session';
import { AndroidHeader } from './AndroidHeader';
import { CreditsCalculationResults, SpinPhotographyBookModal } from './creditHosts';
import { DetailModal } from './DetailModal';
import { ClearOfSides, screenLayout } from './screenLayout';
import { LanguageSelectionScreen, noTitle, screens, type StackScreen } from './screens';
import { useSessionCheck } from './useSessionCheck';

const Stack = createNativeStackNavigator();

/** iPhones keep the header's buttons off the edges; a browser has to be told. */
const browserHeader = isDrawnByBrowser && {
  headerLeftContainerStyle: { paddingStart: 16 },
  headerRightContainerStyle: { paddingEnd: 16 },
};

/** Takes the place of the stack's own layout, which the auctions keep: their pictures reach the edges. */
const dealerPage = ({ children }: { children: ReactElement }) =>
  screenLayout({ children: <ClearOfSides>{children}</ClearOfSides> });

/** One stack: the guest's screens or the session's, and above it what any screen can call up. */
export function AppNavigation() {
  const { isChecked, language } = useSessionCheck();
  const isLoggedIn = useIsUserLoggedIn();
  const onLogout = useLogout();
  useInitialiseNotificationHandler();
  useRefreshRightsOnReturn();
  useGuardNewScreens();

  const screensOf = (wanted: StackScreen['group']) =>
    (Object.entries(screens) as [ScreenKey, StackScreen][])
      .filter(([, { group }]) => group === wanted)
      .map(([screen, { component, options }]) => {
        const title = titleOf(screen);
        return (
          <Stack.Screen
            key={screen}
            name={routeName(screen)}
            component={component}
            layout={dealerPage}
            options={{
              ...options,
              ...(title !== undefined && { headerTitle: title ? translate(title) : noTitle }),
            }}
          />
        );
      });

  if (!isChecked) return null;
  if (!language) {
    return (
      <ScreenErrorHandler>
        <LanguageSelectionScreen />
      </ScreenErrorHandler>
    );
  }

  return (
    <>
      <Stack.Navigator
        screenLayout={screenLayout}
        screenOptions={({ navigation }) => ({
          freezeOnBlur,
          headerTitleAlign: 'center',
          headerTitleStyle: { fontFamily: 'InterSemiBold', fontSize: 18 },
          ...browserHeader,
          header: isDrawnByAndroid ? props => <AndroidHeader {...props} /> : undefined,
          headerBackVisible: false,
          // An iPhone would lay a disc of glass under each button of the header.
          headerLeftBackgroundVisible: false,
          headerRightBackgroundVisible: false,
          // It would also go back at any swipe to the side, such as one along a slider. From the edge it still does.
          fullScreenGestureEnabled: false,
          // The first screen has none: nothing lies below it.
          headerLeft: ({ canGoBack }) =>
            canGoBack ? <BackButton testID="page-back-btn" onPress={() => navigation.goBack()} /> : null,
        })}
      >
        {isLoggedIn ? (
          <Stack.Group navigationKey="user">
            {screensOf('user')}
            {AUCTION_APP_ROUTES.map(({ name, component, screenOptions }) => (
              <Stack.Screen
                key={name}
                name={name}
                component={component}
                options={screenOptions}
                initialParams={{ logout: onLogout }}
              />
            ))}
          </Stack.Group>
        ) : (
          <Stack.Group navigationKey="guest">
            <Stack.Group navigationKey="login/sign_up">{screensOf('login/sign_up')}</Stack.Group>
            {screensOf('guest')}
          </Stack.Group>
        )}
        {/* Without a key they would outlive a sign-out, as the only screens left. */}
        <Stack.Group navigationKey={isLoggedIn ? 'user' : 'guest'}>{screensOf('everybody')}</Stack.Group>
      </Stack.Navigator>
      <Dialog />
      <OpsDialog />
      <DetailModal />
      <CreditsCalculationResults />
      <SpinPhotographyBookModal />
      <Toast />
    </>
  );
}
