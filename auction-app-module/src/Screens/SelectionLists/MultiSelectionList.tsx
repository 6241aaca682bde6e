/*
 * Lets the user search a list of makes, tick some of them or the row for all, and send the choice
 * to another screen through navigation. The ticks are a draft in local state that starts from the
 * route params. Searching narrows the rows that are drawn but leaves the draft alone, so hidden
 * makes stay ticked. Row presses and the reset button change the draft, and the confirm press
 * packs it into one answer.
 */
import { useNavigation } from '@react-navigation/native';
import { keyboardDismissMode } from '@sellvane/platform/lists/keyboardDismissMode';
import { FlatList } from '@sellvane/platform/lists/scrollers';
import { useRoomForButton } from '@sellvane/platform/useRoomForButton';
import { useState } from 'react';
import { KeyboardAvoidingView, type ListRenderItemInfo, StyleSheet, View } from 'react-native';
import { IC_POPULAR_ICON } from '../../Assets/Images';
import { MAKE } from '../../Constants/Constants';
import { MAIN_FILTERS_SCREEN, type MULTI_SELECTION_LIST } from '../../Constants/RouteNames';
import { isChosen, toggleMake, withoutMakes } from '../../Filters/makeSelection';
import { navigateUsingHook } from '../../Navigation/navigateUsingHook';
import { type MakesAnswer, useParams } from '../../Navigation/params';
import type { ListItem } from '../../Records/BuyingPreference';
import { useItemList } from '../../Requests/useItemList';
import { Colors } from '../../Theme/Colors';
import { FontFamily, FontSize, MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { Button } from '../../Widgets/Button';
import { useColumn } from '../../Widgets/column';
import { CustomFontTextView } from '../../Widgets/CustomFontTextView';
import { CustomHeader } from '../../Widgets/CustomHeader';
import { Icon } from '../../Widgets/Icon';
import { BottomBar } from '../../Widgets/Inputs/FormScroll';
import { LoadFailure } from '../../Widgets/LoadFailure';
import { RenderNoResultView } from '../../Widgets/NoResults';
import { ScreenFrame } from '../../Widgets/ScreenFrame';
import { MakeListShimmer } from '../../Widgets/ShimmerCards';
import { common_styles } from '../../Widgets/styles';
import { MakeRow } from './MakeRow';
import { isFound, SearchBox } from './SearchBox';

/**
 * A popularity number that is 0, null or absent makes a car an ordinary one. Undefined is accepted
 * because renderMake asks for the row before the first one.
 */
const isPopular = (make: ListItem | undefined) => Boolean(make?.popularity_number);

const Divider = () => <View style={common_styles.dividerStyle} />;

/** Picks makes. Its opener hears of them only when they are confirmed. */
export function MultiSelectionList() {
  const { reach, column } = useColumn();
  // Decides where the buttons go. The measured view lies inside KeyboardAvoidingView, so an open
  // keyboard shrinks it and the decision is taken again with the height that is left.
  const { hasRoom, onLayout } = useRoomForButton();
  const navigation = useNavigation();
  const params = useParams<typeof MULTI_SELECTION_LIST>();
  const { data: makes, isLoading, hasFailed } = useItemList(params.dataSource?.[0] ?? MAKE);
  const [search, setSearch] = useState('');
  // The params count for the first render only. Later changes to them do not overwrite what the
  // user has ticked since.
  const [entries, setEntries] = useState(params.selectedValue ?? []);
  const [isAll, setAll] = useState(Boolean(params.selectAllMakes));
  // Until the makes have arrived this is an empty list, which brings up ListEmptyComponent.
  // Headings are worked out from this filtered list, not from the full one, so they follow the
  // search.
  const shown = (makes ?? []).filter(make => isFound(make.select_value, search));

  // A single make and the row for all exclude each other, so ticking or unticking a make takes the
  // tick off that row. The updater form lets quick presses build on one another.
  const onChildPress = (make: ListItem) => {
    setAll(false);
    setEntries(before => toggleMake(before, make));
  };
  // Serves both the row for all, with true, and the reset button, with false. Either way the
  // entries go through withoutMakes, so no earlier single choice remains beside the new state.
  const chooseNoSingleMake = (all: boolean) => {
    setAll(all);
    setEntries(withoutMakes);
  };
  const onDonePress = () => {
    // The selection key goes back as it came. The entries include makes that the current search
    // hides.
    const answer: MakesAnswer = {
      selectionKey: params.selectionKey,
      data: entries,
      isMakeAllSelected: isAll,
    };
    navigateUsingHook(navigation, params.route ?? MAIN_FILTERS_SCREEN, answer);
  };

  const heading = (text: string) => (
    <View style={styles.heading}>
      <Icon img={IC_POPULAR_ICON} />
      <CustomFontTextView role="heading" style={styles.headingText}>
        {text}
      </CustomFontTextView>
    </View>
  );
  // Headings are drawn inside the rows, so the order of the data matters: popular makes have to
  // come first. With popular A and B before ordinary C and D, index 0 brings the row for all and
  // the popular heading, and C brings the other heading because B before it is popular; D brings
  // none. If a search leaves just C and D, neither heading nor the row for all is drawn.
  const renderMake = ({ item, index }: ListRenderItemInfo<ListItem>) => (
    <>
      {index === 0 && isPopular(item) && (
        <>
          <MakeRow
            name={translate('FilterScreen.all')}
            isStrong
            isTicked={isAll}
            onPress={() => chooseNoSingleMake(true)}
          />
          {heading(translate('Common.PopularMake'))}
        </>
      )}
      {!isPopular(item) && isPopular(shown[index - 1]) && heading(translate('Common.OtherCars'))}
      <MakeRow
        name={item.select_value}
        isTicked={isChosen(entries, item)}
        onPress={() => onChildPress(item)}
      />
    </>
  );

  // One element for two places: below the list when there is room, else as its footer, where it
  // scrolls along with the rows. It must not be in both at once, or the test IDs would occur
  // twice.
  const buttons = (
    <BottomBar>
      <View style={styles.buttons}>
        <Button
          testID="makes-reset"
          backgroundColor={Colors.white}
          textColor={Colors.black}
          style={[styles.half, styles.outlined]}
          onPress={() => chooseNoSingleMake(false)}
        >
          {translate('Reset')}
        </Button>
        <Button testID="makes-confirm" style={styles.half} onPress={onDonePress}>
          {translate('Common.confirm')}
        </Button>
      </View>
    </BottomBar>
  );

  // An empty list has three causes, and their order counts: still loading, failed without any
  // makes, or nothing that matches the search. A failure while makes are already there leaves them
  // in place.
  return (
    <ScreenFrame testID="make-list">
      <CustomHeader title={translate('FilterScreen.makeModel')} />
      <SearchBox value={search} onChangeText={setSearch} />
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <View style={styles.page} onLayout={onLayout}>
          <FlatList
            data={shown}
            renderItem={renderMake}
            keyExtractor={({ id }) => String(id)}
            initialNumToRender={20}
            ListFooterComponent={hasRoom ? null : buttons}
            keyboardDismissMode={keyboardDismissMode}
            ItemSeparatorComponent={Divider}
            style={reach}
            contentContainerStyle={[styles.list, column]}
            ListEmptyComponent={
              isLoading ? (
                <MakeListShimmer />
              ) : hasFailed && !makes ? (
                <LoadFailure />
              ) : (
                <RenderNoResultView subTitle={translate('UpdatePreferences.NoMakeFound')} />
              )
            }
          />
          {hasRoom ? buttons : null}
        </View>
      </KeyboardAvoidingView>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingTop: MetricsSizes.small, paddingBottom: 30 },
  heading: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: MetricsSizes.regular,
    paddingHorizontal: MetricsSizes.large,
    backgroundColor: Colors.boxBackground,
  },
  headingText: { fontFamily: FontFamily.bold, fontSize: FontSize.large },
  buttons: { flexDirection: 'row', gap: MetricsSizes.regular },
  half: { flex: 1 },
  outlined: { borderWidth: 1, borderColor: Colors.lightGrey },
});
