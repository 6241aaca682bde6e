/*
 * Supplies the search field above a selection list and the test that decides which names match its
 * text. The field holds no text of its own: the screen keeps it, passes it in as value and filters
 * its rows with isFound.
 */
import { toLatinDigits } from '@sellvane/platform/mirror/directed';
import { StyleSheet, View } from 'react-native';
import { IC_SEARCH } from '../../Assets/Images';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { Icon } from '../../Widgets/Icon';
import { TextEntry } from '../../Widgets/Inputs/TextEntry';

/**
 * Case and outer blanks do not count: " bmw " becomes "bmw" and finds "BMW X5". A blank search
 * finds every name, while a missing name counts as empty text and matches no other search.
 */
export const isFound = (name = '', search: string) =>
  name.toLowerCase().includes(toLatinDigits(search.trim().toLowerCase()));

/**
 * The input is spread before the fixed props, so a caller cannot replace the role or the label by
 * accident.
 */
export function SearchBox(input: { value: string; onChangeText: (text: string) => void }) {
  const placeholder = translate('Common.inputPlaceholder');
  return (
    <View style={styles.box}>
      <Icon img={IC_SEARCH} size={18} />
      <TextEntry
        {...input}
        role="searchbox"
        aria-label={placeholder}
        placeholder={placeholder}
        returnKeyType="search"
        style={styles.entry}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    height: MetricsSizes.inputHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: MetricsSizes.regular,
    marginHorizontal: MetricsSizes.large,
    marginVertical: MetricsSizes.small,
    paddingHorizontal: MetricsSizes.large,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.lightGrey,
  },
  entry: { flex: 1, height: '100%' },
});
