import { isWeb } from '@sellvane/platform/device';
import { usePagedList } from '@sellvane/platform/lists/usePagedList';
import { addOrientationChangeListener } from 'expo-screen-orientation';
import { useEffect, useEffectEvent } from 'react';
import { BackButton } from '#/components/BackButton';
import { HStack } from '#/components/kit';
import { PageTitle } from '#/components/PageTitle';
import { Screen } from '#/components/Screen';
import { SCREENS, useHeader, useParams, useRoutes } from '#/core/routes';
import { useListColumn } from '#/core/styles/useListColumn';
import { translate } from '#/core/texts';
import { headerTitleOf, type LeadsSearchState } from '#/features/leads/lead';
import { leadPages } from '#/features/leads/leadsApi';
import { plainSearch } from '#/features/leads/options';
import { LeadList } from '../List/LeadList';

/** Everybody who has asked about one car. */
export function ListingSpecificLeads() {
  const { goBack } = useRoutes();
  const column = useListColumn();
  const { listing_id = '', listing_title = '' } = useParams<'ListingSpecificLeads'>() ?? {};
  useHeader({ title: listing_title ? headerTitleOf(listing_title) : undefined });
  return (
    <Screen p="$0" bg="$grey50">
      {isWeb ? (
        <HStack style={column} alignItems="center" gap="$2" p="$4">
          <BackButton onPress={goBack} />
          <PageTitle>{translate(SCREENS.ListingSpecificLeads)}</PageTitle>
        </HStack>
      ) : null}
      <LeadsSpecific searchState={{ ...plainSearch(), listingIds: [listing_id] }} />
    </Screen>
  );
}

/** The leads of one user or one listing. Each such screen in the stack has rows of its own. */
export function LeadsSpecific({ searchState }: { searchState: LeadsSearchState }) {
  const { changeRows: _, ...list } = usePagedList(leadPages, searchState);

  const onTurn = useEffectEvent(() => {
    // Whoever has scrolled on keeps the place.
    if (list.paging.pages.length < 2) list.onRefresh();
  });
  useEffect(() => {
    const subscription = addOrientationChangeListener(() => onTurn());
    return () => subscription.remove();
  }, []);

  return <LeadList {...list} />;
}

/** Everything that one buyer has asked about. */
export function UserSpecificLeads() {
  const { user_id, user_fullname } = useParams<'UserSpecificLeads'>();
  useHeader({ title: user_fullname ? headerTitleOf(user_fullname) : undefined });
  return (
    <Screen p="$0" bg="$grey50">
      <LeadsSpecific searchState={{ ...plainSearch(), userIds: [user_id] }} />
    </Screen>
  );
}
