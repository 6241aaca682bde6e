/*
 * Shows a searchable list of options and hands the chosen one to another screen. The options, the
 * title, the target route and the name of the parameter to fill all come with the route, so one
 * screen serves many fields. Typing narrows the list on the device; a tap may send an analytics
 * event and then navigates.
 */
import { useNavigation } from '@react-navigation/native';
import { FlatList } from '@sellvane/platform/lists/scrollers';
import { useState } from 'react';
import { KeyboardAvoidingView, Pressable, StyleSheet } from 'react-native';
import { auctionFilterEvents } from '../../Analytics/eventParams';
import { triggerEvent } from '../../Analytics/triggerEvent';
import { type INPUT_SELECTION_LIST, MAIN_FILTERS_SCREEN } from '../../Constants/RouteNames';
import { navigateUsingHook } from '../../Navigation/navigateUsingHook';
import { useParams } from '../../Navigation/params';
import type { FilterOption } from '../../Records/FilterField';
import { useAuctionUser } from '../../State/hooks';
import { MetricsSizes } from '../../Theme/sizes';
import { useColumn } from '../../Widgets/column';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { CustomHeader } from '../../Widgets/CustomHeader';
import { ScreenFrame } from '../../Widgets/ScreenFrame';
import { isFound, SearchBox } from './SearchBox';

/** Picks one of the options that it is opened with. */
export function InputSelectionList() {
  const navigation = useNavigation();
  const { reach, column } = useColumn();
  const user = useAuctionUser();
  const params = useParams<typeof INPUT_SELECTION_LIST>();
  // A caller that names no route gets its answer on the main filters screen, and one that passes
  // no data gets an empty list.
  const { data = [], title, route = MAIN_FILTERS_SCREEN, selectionKey = '', props } = params;
  const [search, setSearch] = useState('');

  // The option travels whole, under a parameter named by the caller: with selectionKey "make",
  // tapping Audi navigates with { make: option }. The receiving screen must read that same name.
  // The event is skipped when the caller gave no props or no event name.
  const pick = (option: FilterOption) => {
    const eventName = props?.item.eventName;
    if (eventName) triggerEvent(eventName, auctionFilterEvents(user, eventName, props.values));
    navigateUsingHook(navigation, route, { [selectionKey]: option });
  };

  // The filter starts from the full data on each render, so clearing the search brings every
  // option back in its first order. Rows are keyed by id, which must therefore be unique among the
  // options.
  return (
    <ScreenFrame testID="option-list">
      <CustomHeader title={title} />
      <SearchBox value={search} onChangeText={setSearch} />
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <FlatList
          data={data.filter(({ name }) => isFound(name, search))}
          keyExtractor={({ id }) => String(id)}
          style={reach}
          contentContainerStyle={[styles.list, column]}
          renderItem={({ item }) => (
            <Pressable role="button" style={styles.row} onPress={() => pick(item)}>
              <CustomFontTextView>{item.name}</CustomFontTextView>
            </Pressable>
          )}
        />
      </KeyboardAvoidingView>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingBottom: 30 },
  row: { padding: MetricsSizes.large },
});
