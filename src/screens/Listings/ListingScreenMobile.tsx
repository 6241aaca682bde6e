import { VStack } from '#/components/kit';
import { TabScreen } from '#/components/TabScreen';
import { ListingFabWithPermission } from '#/features/listings/pending';
import { ListingHeader } from './header/ListingHeader';
import { Listings } from './Listings';

export function ListingScreenMobile() {
  return (
    <TabScreen safeArea>
      <VStack flex={1}>
        <ListingHeader />
        <Listings />
        <ListingFabWithPermission />
      </VStack>
    </TabScreen>
  );
}
