import { useNavigation } from '@react-navigation/native';
import { RefreshControl } from '@sellvane/platform/lists/RefreshControl';
import { ScrollView } from '@sellvane/platform/lists/scrollers';
import { ShieldAfterChange } from '@sellvane/platform/overlay/ShieldAfterChange';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getPreferencesListing, removePreference } from '../../Api/preferences';
import { IC_PLUS, IC_PREFERENCE_MENU } from '../../Assets/Images';
import { PREFERENCE_BOTTOM_SHEET } from '../../Constants/Constants';
import { UPDATE_PREFERENCES } from '../../Constants/RouteNames';
import { showSuccess } from '../../Helpers/showToastMessage';
import { navigateUsingHook } from '../../Navigation/navigateUsingHook';
import { NoPrefView } from '../../Preferences/NoPrefView';
import { PreferenceCard } from '../../Preferences/PreferenceCard';
import { useTrackPreferencesView } from '../../Preferences/useTrackPreferencesView';
import type { BuyingPreference } from '../../Records/BuyingPreference';
import { useAuctionMutation } from '../../Requests/useAuctionMutation';
import { useAuctionQuery } from '../../Requests/useAuctionQuery';
import { useTryAgain } from '../../Requests/useTryAgain';
import { CustomBottomSheet } from '../../Sheets/CustomBottomSheet';
import { useAuctionUser } from '../../State/hooks';
import { Colors } from '../../Theme/Colors';
import { MetricsSizes } from '../../Theme/sizes';
import { translate } from '../../Translations/translate';
import { useColumn } from '../../Widgets/column';
import { CustomHeader } from '../../Widgets/CustomHeader';
import { Icon } from '../../Widgets/Icon';
import { LoadFailure } from '../../Widgets/LoadFailure';
import { ScreenFrame } from '../../Widgets/ScreenFrame';
import { PreferenceShimmer } from './PreferenceShimmer';
import { LISTING_KEY, useKeepPreferences } from './useKeepPreferences';

/** The bidder's buying preferences. */
export function PreferenceListing() {
  const navigation = useNavigation();
  const user = useAuctionUser();
  const tryAgain = useTryAgain();
  const { reach, column } = useColumn();
  const trackView = useTrackPreferencesView();
  const keepPreferences = useKeepPreferences();
  const { data, isLoading, hasFailed, isRefetching, loadAgain } = useAuctionQuery(LISTING_KEY, ({ id }) =>
    getPreferencesListing(id),
  );
  const { preferences: saved = [], max_preferences: maxPreferences = 0 } = data ?? {};
  const [isManaging, setManaging] = useState(false);
  // Nothing asks before a deletion. It shows at once, and not when the next card is being aimed at.
  const [deletedId, setDeletedId] = useState<number>();
  const preferences = saved.filter(({ id }) => id !== deletedId);

  const [onPressDelete, { isLoading: disableDelete }] = useAuctionMutation(
    (preference: BuyingPreference) => {
      setDeletedId(preference.id);
      return removePreference(preference, user!);
    },
    {
      onSuccess: async ({ preferences: left }) => {
        await keepPreferences(left);
        showSuccess(translate('UpdatePreferences.Preference_Updated_Successfully'));
      },
      onFailure: () => setDeletedId(undefined),
    },
  );

  const openForm = (preference?: BuyingPreference) => {
    setManaging(false);
    trackView();
    navigateUsingHook(navigation, UPDATE_PREFERENCES, { preference, totalLength: preferences.length });
  };
  const handleAddNew = () => openForm();
  const pull = () => {
    tryAgain();
    loadAgain();
  };

  return (
    <ScreenFrame testID="preference-list" background={Colors.calenderEmptyColor}>
      <CustomHeader title={translate('Headers.allPreferences')} />
      <View style={styles.page}>
        <View style={[styles.page, reach]}>
          <ScrollView
            contentContainerStyle={[styles.list, column]}
            refreshControl={
              <RefreshControl
                refreshing={isRefetching}
                tintColor={Colors.primary}
                colors={[Colors.primary]}
                onRefresh={pull}
              />
            }
          >
            {isLoading && <PreferenceShimmer />}
            {hasFailed && <LoadFailure isCompact={Boolean(data)} />}
            {preferences.map(preference => (
              <PreferenceCard
                key={preference.id}
                item={preference}
                onPressEdit={openForm}
                onPressDelete={onPressDelete}
                disableDelete={disableDelete}
              />
            ))}
            {data && !preferences.length && (
              <NoPrefView icon={IC_PREFERENCE_MENU} handleAddNew={handleAddNew} />
            )}
            <ShieldAfterChange of={preferences.map(({ id }) => id).join() || undefined} />
          </ScrollView>
        </View>
        {preferences.length > 0 && (
          <Pressable
            role="button"
            aria-label={translate('UpdatePreferences.add_new')}
            testID="add-preference"
            style={styles.add}
            onPress={preferences.length < maxPreferences ? handleAddNew : () => setManaging(true)}
          >
            <Icon img={IC_PLUS} size={18} tintColor={Colors.white} />
          </Pressable>
        )}
      </View>
      <CustomBottomSheet
        type={PREFERENCE_BOTTOM_SHEET}
        open={isManaging}
        onClose={() => setManaging(false)}
        {...{ preferences, maxPreferences, handleAddNew, onPressDelete, disableDelete }}
      />
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // The last card scrolls clear of the add button.
  list: { paddingTop: 1, paddingBottom: 100 },
  add: {
    position: 'absolute',
    right: MetricsSizes.extraLarge,
    bottom: 24,
    padding: 19,
    borderRadius: 28,
    backgroundColor: Colors.primary,
    boxShadow: '0 3px 8px rgba(0, 0, 0, 0.25)',
  },
});
