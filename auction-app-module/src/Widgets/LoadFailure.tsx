import { StyleSheet, View } from 'react-native';
import { IC_NO_OFFER } from '../Assets/Images';
import { useTryAgain } from '../Requests/useTryAgain';
import { Colors } from '../Theme/Colors';
import { FontFamily, MetricsSizes } from '../Theme/sizes';
import { translate } from '../Translations/translate';
import { ClickableText, CustomFontTextView } from './CustomFontTextView';
import { NoResults } from './NoResults';

interface LoadFailureProps {
  /** For what no hook of the module has loaded, such as a web page. All else is asked for again anyway. */
  onRetry?: () => void;
  /** One line beside what was loaded before, in place of a whole page. */
  isCompact?: boolean;
}

/** Says that something could not be loaded, which is not the same as there being nothing. */
export function LoadFailure({ onRetry, isCompact }: LoadFailureProps) {
  const tryAgain = useTryAgain();
  const retry = (
    <ClickableText
      testID="auction-retry"
      text={translate('Errors.pleaseTryAgain')}
      style={styles.retry}
      onPress={() => {
        tryAgain();
        onRetry?.();
      }}
    />
  );
  return isCompact ? (
    <View style={styles.line}>
      <CustomFontTextView style={styles.message}>{translate('Errors.somethingWrong')}</CustomFontTextView>
      {retry}
    </View>
  ) : (
    <NoResults
      imageResource={IC_NO_OFFER}
      title={translate('Errors.somethingWrong')}
      color={Colors.transparent}
    >
      {retry}
    </NoResults>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    padding: MetricsSizes.small,
  },
  message: { color: Colors.subtitleColor },
  retry: { padding: MetricsSizes.regular, color: Colors.primary, fontFamily: FontFamily.semiBold },
});
