// The least that an app of these libraries can be: its providers, a stack, a tab bar, and one list of the dealer's cars,
// with the same facts on each card, in the same fonts.
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { FlashList } from '@shopify/flash-list';
import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import { QueryClient, useQuery } from '@tanstack/react-query';
import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import { registerRootComponent } from 'expo';
import { useFonts } from 'expo-font';
import { Image } from 'expo-image';
import { createInstance } from 'i18next';
import { StyleSheet, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import ReanimatedSwipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import { createMMKV } from 'react-native-mmkv';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';
import { Provider } from 'react-redux';
import { initReactI18next } from 'react-i18next';

/**
 * The reducer hands back whatever state it is given, so the store keeps one empty object through
 * every action. Provider needs a store, and this one costs next to no work.
 */
const store = configureStore({ reducer: (state: object = {}) => state });
/**
 * Two users share this storage: fetchCars reads the access token from it, and the persister below
 * keeps the query cache in it.
 */
const device = createMMKV({ id: 'dealer-app-local-keys' });
const queryClient = new QueryClient();
/**
 * The persister wants storage that answers with promises, while MMKV answers at once, hence the
 * async wrappers.
 */
const persister = createAsyncStoragePersister({
  storage: {
    // MMKV gives undefined for a key that is absent; null is what storage of the AsyncStorage kind
    // answers then.
    getItem: async key => device.getString(key) ?? null,
    setItem: async (key, value) => device.set(key, value),
    removeItem: async key => void device.remove(key),
  },
});
const texts = createInstance().use(initReactI18next);
// With its resources passed inline, i18next has nothing to load, so the promise can be dropped and
// Home can ask for a text as soon as it renders.
void texts.init({ lng: 'en', resources: { en: { translation: { listings: 'Listings' } } } });

interface Car {
  make: string;
  model: string;
  trim?: string;
  year: number;
  kilometers: number;
  price: number;
  thumbnail: string;
  posted_at: string;
  refreshed_at: string;
  expires_on?: string;
}

/**
 * Reads the token at each call instead of once at start. The path is relative, so in a browser the
 * request goes to the origin that served the page.
 */
async function fetchCars(): Promise<Car[]> {
  const headers = { 'X-Access-Token': device.getString('access_token') ?? '' };
  const answer = await fetch('/dealer/v2/listing/?limit=10&sort_by=updated_desc', { headers });
  return (await answer.json()).listings;
}

/**
 * Keeps the calendar day in the device's own time zone and drops the hour, so a moment close to
 * midnight UTC may show as a neighbouring day.
 */
const day = (date = '') => new Date(date).toDateString();

/**
 * Until an answer or the persisted cache arrives, data is undefined and the list has no rows. The
 * testID on the card becomes data-testid in a browser, where watchForCard in bench/start.ts looks
 * for it; change both together.
 */
function Cars() {
  const { data } = useQuery({ queryKey: ['cars'], queryFn: fetchCars });
  return (
    <FlashList
      data={data}
      renderItem={({ item }) => (
        <ReanimatedSwipeable>
          <View style={styles.card} testID="car">
            <View style={styles.row}>
              <Image source={item.thumbnail} style={styles.picture} />
              <View>
                <Text style={styles.name}>{[item.make, item.model, item.trim].join(' • ')}</Text>
                <View style={styles.row}>
                  <Text style={styles.text}>{item.year}</Text>
                  <Text style={styles.text}>{item.kilometers.toLocaleString()} KM</Text>
                </View>
                <Text style={styles.name}>AED {item.price.toLocaleString()}</Text>
              </View>
            </View>
            <View style={styles.row}>
              <Text style={styles.text}>Posted on {day(item.posted_at)}</Text>
              <Text style={styles.text}>Last updated {day(item.refreshed_at)}</Text>
            </View>
            <Text style={styles.text}>Expires on {day(item.expires_on)}</Text>
          </View>
        </ReanimatedSwipeable>
      )}
    />
  );
}

const Tabs = createBottomTabNavigator();
const icon = () => (
  <Svg width={24} height={24}>
    <Path d="M4 4h16v16H4z" />
  </Svg>
);
/**
 * The translated text serves as the route's name and, with no title set, as the tab's label. Being
 * the only tab, it opens without a press.
 */
const Home = () => (
  <Tabs.Navigator screenOptions={{ tabBarIcon: icon }}>
    <Tabs.Screen name={texts.t('listings')} component={Cars} />
  </Tabs.Navigator>
);

const Stack = createNativeStackNavigator();

/** Those that it draws: no app shows its texts before it has them. */
const fonts = { InterRegular: Inter_400Regular, InterSemiBold: Inter_600SemiBold };

function Shell() {
  const [areFontsLoaded] = useFonts(fonts);
  // Nothing below mounts before this passes, so the request for the cars starts after the fonts
  // have loaded.
  if (!areFontsLoaded) return null;
  // The gesture root must enclose the swipeable cards, and flex: 1 lets it fill the screen. The
  // query provider has to stand above Cars, which calls useQuery.
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <Provider store={store}>
        <PersistQueryClientProvider client={queryClient} persistOptions={{ persister }}>
          <SafeAreaProvider>
            <NavigationContainer>
              <Stack.Navigator>
                <Stack.Screen name="Home" component={Home} />
              </Stack.Navigator>
            </NavigationContainer>
          </SafeAreaProvider>
        </PersistQueryClientProvider>
      </Provider>
    </GestureHandlerRootView>
  );
}

/**
 * The font families must match the keys of fonts, under which useFonts registers them.
 */
const styles = StyleSheet.create({
  card: { height: 166, padding: 16, backgroundColor: 'white' },
  row: { flexDirection: 'row', gap: 12 },
  name: { fontFamily: 'InterSemiBold', fontSize: 14 },
  text: { fontFamily: 'InterRegular', fontSize: 12 },
  picture: { width: 96, height: 72 },
});

// Comes last because rendering Shell needs the constants above, styles among them.
registerRootComponent(Shell);
