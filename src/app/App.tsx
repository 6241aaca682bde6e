import { NavigationContainer } from '@react-navigation/native';
import { isRTL, restartApp } from '@sellvane/platform/mirror';
import { lazyPart } from '@sellvane/platform/navigation/lazyScreen';
import { followFinger } from '@sellvane/platform/overlay/finger';
import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import { StatusBar } from 'expo-status-bar';
import { lazy, Suspense, useEffect, useEffectEvent } from 'react';
import { Dimensions, LogBox, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { DevModeOverlay } from '#/components/DevModeOverlay';
import { ErrorHandler, ScreenErrorHandler } from '#/components/ErrorHandler';
import { KitProvider } from '#/components/kit';
import { NotificationAlert } from '#/components/NotificationAlert';
import { EVENTS, sendTrackEvent, usePerformanceCollection } from '#/core/analytics';
import { persistOptions, queryClient } from '#/core/queryClient';
import { setDefaultRemoteConfigValues } from '#/core/remoteConfig';
import { exceptionHandler } from '#/core/reporting';
import { recordStack } from '#/core/services/serviceRecord';
import { SiteContextProvider } from '#/core/site';
import { useForceUpdate } from '#/features/appUpdate/useForceUpdate';
import { AppNavigation } from '#/navigation/AppNavigation';
import { store } from './store';
import { useReadiness } from './useReadiness';

LogBox.ignoreAllLogs();

const AppUpdate = lazyPart(() => import('#/screens/AppUpdate'), 'AppUpdate');

/** The page that shows the component kit, at /kit of sandbox builds; every other build leaves its code out. */
const KitPage =
  process.env.EXPO_PUBLIC_SANDBOX === '1' && globalThis.location?.pathname === '/kit'
    ? lazy(() => import('#/screens/KitPage'))
    : null;

// react-native has no type for it: in a browser the root must carry the direction itself.
const direction = { dir: isRTL ? 'rtl' : 'ltr' };

/** Known from the start, so that nothing waits for a measurement. Browsers tell none: the first one corrects these. */
const metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** Browsers would name the page after its route. */
const title = { formatter: () => 'Sellvane Dealer' };

export function App() {
  const isReady = useReadiness();
  const { checkVersion, ...update } = useForceUpdate();
  usePerformanceCollection();

  // Once a start: a flag that changes later holds from the next one.
  const start = useEffectEvent(() => {
    sendTrackEvent(EVENTS.EVENT_NAME_APP_LAUNCH).catch(exceptionHandler);
    setDefaultRemoteConfigValues().then(checkVersion).catch(exceptionHandler);
  });
  useEffect(() => start(), []);

  if (!isReady) return null;

  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <View style={{ flex: 1 }} {...direction} {...followFinger}>
        <Provider store={store}>
          <SiteContextProvider>
            <PersistQueryClientProvider client={queryClient} persistOptions={persistOptions}>
              <SafeAreaProvider initialMetrics={metrics}>
                <NavigationContainer documentTitle={title} onStateChange={recordStack}>
                  {/* Many texts do not follow the dark mode, and no screen could switch it off again. */}
                  <KitProvider colorMode="light">
                    <ErrorHandler onTryAgain={restartApp}>
                      <Pages {...update} />
                      <NotificationAlert />
                      <StatusBar style="auto" />
                    </ErrorHandler>
                  </KitProvider>
                </NavigationContainer>
              </SafeAreaProvider>
            </PersistQueryClientProvider>
          </SiteContextProvider>
        </Provider>
      </View>
    </GestureHandlerRootView>
  );
}

type PagesProps = Pick<ReturnType<typeof useForceUpdate>, 'requireAppUpdate' | 'onSkipUpdate'>;

/** The app's own pages, or the update screen in their place while this version is too old. */
function Pages({ requireAppUpdate, onSkipUpdate }: PagesProps) {
  if (KitPage) {
    return (
      <Suspense fallback={null}>
        <KitPage />
      </Suspense>
    );
  }
  return (
    <DevModeOverlay>
      {requireAppUpdate ? (
        <ScreenErrorHandler>
          <AppUpdate onSkipPress={onSkipUpdate} />
        </ScreenErrorHandler>
      ) : (
        <AppNavigation />
      )}
    </DevModeOverlay>
  );
}
