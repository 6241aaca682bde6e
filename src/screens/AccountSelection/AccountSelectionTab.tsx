import { FlashList } from '@shopify/flash-list';
import { BackButton } from '#/components/BackButton';
import { Button, ButtonText, Heading, HStack, Spinner, Text, VStack } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { Search } from '#/components/Search';
import { useRoutes } from '#/core/routes';
import { useFormatMessage } from '#/core/texts';
import { AccountRow } from './AccountRow';
import { INITIAL_ACCOUNT, NONE, SEARCH_ACCOUNT_LIST, type EmptyList } from './useAccountSelection';
import { useAccountList } from './useAccountList';

interface AccountSelectionTabProps {
  emptyList: EmptyList;
  setEmptyList: (reason: EmptyList) => void;
  selectedId: number;
  setSelectedId: (id: number) => void;
  isNextDisabled: boolean;
  onNext: () => void;
  /** Opened to change the account, with a screen to go back to. */
  isChange: boolean;
}

export default function AccountSelectionTab({
  emptyList,
  setEmptyList,
  selectedId,
  setSelectedId,
  isNextDisabled,
  onNext,
  isChange,
}: AccountSelectionTabProps) {
  const formatMessage = useFormatMessage();
  const { goBack } = useRoutes();
  const { accounts, total, isSearching, isLoadingMore, search, loadMore } = useAccountList(isEmpty =>
    setEmptyList(isEmpty ? SEARCH_ACCOUNT_LIST : ''),
  );

  const startSearch = (text: string) => {
    setSelectedId(NONE);
    setEmptyList('');
    void search(text);
  };

  return (
    <VStack flex={1} w="$full" maxWidth={560} alignSelf="center" px="$4">
      <HStack alignItems="center" space="md" mt="$4">
        {isChange ? <BackButton testID="account-selection-back-btn" onPress={goBack} /> : null}
        <Heading flex={1} fontSize={20} textAlign="left">
          {formatMessage('select_auto_agency')}
        </Heading>
      </HStack>
      <Text mt="$1" fontSize={14} color="$grey500" textAlign="left">
        {`${formatMessage('total_accounts')}: ${total}`}
      </Text>
      <VStack my="$4" borderWidth={1} borderColor="$grey100" borderRadius="$md">
        <Search m="$0" placeholder={formatMessage('search_auto_agency')} onChange={startSearch} />
      </VStack>
      <VStack flex={1}>
        {isSearching ? (
          <Loader />
        ) : emptyList ? (
          <Text>{emptyList === INITIAL_ACCOUNT ? 'x' : 'y'}</Text>
        ) : (
          <FlashList
            data={accounts}
            extraData={selectedId}
            keyExtractor={({ agent_user_id }) => `${agent_user_id}`}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            renderItem={({ item, index }) => (
              <AccountRow
                testID={`account=selection-${index}`}
                name={item.agent_name}
                isSelected={item.agent_user_id === selectedId}
                onPress={() => setSelectedId(item.agent_user_id)}
              />
            )}
            onEndReached={loadMore}
            ListFooterComponent={isLoadingMore ? <Spinner my="$4" /> : null}
          />
        )}
      </VStack>
      <Button size="xl" my="$4" testID="account-selection-btn" isDisabled={isNextDisabled} onPress={onNext}>
        <ButtonText>{formatMessage('next')}</ButtonText>
      </Button>
    </VStack>
  );
}
