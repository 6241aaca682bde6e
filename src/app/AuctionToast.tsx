import { Colors, FontFamily, FontSize, MetricsSizes } from 'auction-app-module';
import { StyleSheet, Text, View } from 'react-native';
import Toast, { type ToastConfig } from 'react-native-toast-message';

interface TomatoToast {
  message: string;
  isError: boolean;
}

const config: ToastConfig = {
  tomatoToast: ({ props: { message, isError } }: { props: TomatoToast }) => (
    <View style={[styles.box, isError && styles.error]}>
      <Text style={styles.message}>{message}</Text>
    </View>
  ),
};

/** Where the auction module's toasts appear. */
export function AuctionToast() {
  return <Toast config={config} />;
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black,
    borderRadius: 6,
    marginHorizontal: MetricsSizes.large,
    padding: MetricsSizes.large,
  },
  error: { backgroundColor: '#D94A4A' },
  message: { color: Colors.white, fontSize: FontSize.regular, fontFamily: FontFamily.regular },
});
