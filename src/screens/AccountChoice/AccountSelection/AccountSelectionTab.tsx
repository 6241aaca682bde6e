/*
 * Shows the agency accounts with a search field above and a "Next" button below. The marked id and
 * the reason for an empty list belong to the parent, while the rows come from the store through
 * the list hook. A search clears the mark, swaps the list for a loader and then brings either new
 * rows or a reason for having none; reaching the end of the list asks for the next page.
 */
import { useNavigation } from '@react-navigation/native';
import { FlashList } from '@sellvane/platform/lists/FlashList';
import { keyboardDismissMode } from '@sellvane/platform/lists/keyboardDismissMode';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { BackButton } from '#/components/BackButton';
import { Box, Button, ButtonText, Heading, HStack, Spinner, Text, VStack } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { Search } from '#/components/Search';
import { useRoutes } from '#/core/routes';
import { column } from '#/core/styles/column';
import { translate } from '#/core/texts';
import { EmptyListings } from '#/features/listings/EmptyListings';
import { AccountRow } from './AccountRow';
import { type EmptyList, INITIAL_ACCOUNT } from './emptyList';
import { useAccountList } from './useAccountList';
import { NONE } from './useAccountSelection';

/** What scrolls is as wide as the window, so that a wheel beside the column moves it too. */
const page = { ...column(560), paddingHorizontal: 16 } as const;

interface AccountSelectionTabProps {
  emptyList: EmptyList;
  setEmptyList: (reason: EmptyList) => void;
  /**
   * This is NONE while nothing is marked.
   */
  selectedId: number;
  setSelectedId: (id: number) => void;
  isNextDisabled: boolean;
  onNext: () => void;
}

export function AccountSelectionTab({
  emptyList,
  setEmptyList,
  selectedId,
  setSelectedId,
  isNextDisabled,
  onNext,
}: AccountSelectionTabProps) {
  const { goBack } = useRoutes();
  // With no screen beneath this one there is nothing to return to, so the back button is left out
  // and the heading gets more room above.
  const isOverHome = useNavigation().canGoBack();
  // The accounts already stored also decide where the list opens: a marked one at index 7 makes
  // row 5 the first, while one at index 1, or not found at -1, is raised to 0.
  const { accounts, total, isSearching, isLoadingMore, search, loadMore } = useAccountList(setEmptyList);

  // The marked account is in sight at once, with those before it.
  const [firstInSight, setFirstInSight] = useState(() =>
    Math.max(accounts.findIndex(({ agent_user_id }) => agent_user_id === selectedId) - 2, 0),
  );

  // The mark goes first, which disables "Next" until a row of the new result is pressed. The list
  // is taken down during the search and mounted again afterwards, so the starting row must be 0 as
  // well: a former 10 would lie beyond a result of three rows.
  const startSearch = (text: string) => {
    setSelectedId(NONE);
    setFirstInSight(0);
    void search(text);
  };

  const choose = (id: number) => {
    // It would cover "Next".
    Keyboard.dismiss();
    setSelectedId(id);
  };

  // The order of the cases matters. A search without results leaves the former accounts in the
  // store, so emptyList and not the number of accounts decides whether the list is drawn. The rows
  // do not change when another one is marked, so extraData is what makes FlashList draw them
  // again.
  return (
    <VStack flex={1}>
      <VStack style={page}>
        {isOverHome ? (
          <HStack h={44} alignItems="center">
            <BackButton testID="page-back-btn" onPress={goBack} />
          </HStack>
        ) : null}
        <Heading mt={isOverHome ? '$1' : '$4'} textAlign="left">
          {translate('select_auto_agency')}
        </Heading>
        <Text mt="$1" color="$grey500" textAlign="left">
          {`${translate('total_accounts')}: ${total}`}
        </Text>
        <Box my="$4" borderWidth={1} borderColor="$grey100" borderRadius="$md">
          <Search m="$0" placeholder={translate('search_auto_agency')} onChange={startSearch} />
        </Box>
      </VStack>
      <VStack flex={1}>
        {isSearching ? (
          <Loader />
        ) : emptyList ? (
          <EmptyListings
            heading={translate('no_accounts_found')}
            message={emptyList === INITIAL_ACCOUNT ? undefined : translate('no_listings_search_text_body')}
            isShowLogoutBtn={emptyList === INITIAL_ACCOUNT}
          />
        ) : (
          <FlashList
            data={accounts}
            extraData={selectedId}
            initialScrollIndex={firstInSight}
            keyExtractor={({ agent_user_id }) => `${agent_user_id}`}
            keyboardDismissMode={keyboardDismissMode}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={page}
            renderItem={({ item, index }) => (
              <AccountRow
                testID={`account=selection-${index}`}
                name={item.agent_name}
                isSelected={item.agent_user_id === selectedId}
                onPress={() => choose(item.agent_user_id)}
              />
            )}
            onEndReached={loadMore}
            ListFooterComponent={isLoadingMore ? <Spinner my="$4" /> : null}
          />
        )}
      </VStack>
      <VStack style={page} py="$4">
        <Button size="xl" testID="account-selection-btn" isDisabled={isNextDisabled} onPress={onNext}>
          <ButtonText variant="large">{translate('next')}</ButtonText>
        </Button>
      </VStack>
    </VStack>
  );
}
