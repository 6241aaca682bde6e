import { Box, VStack } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import type { DepositPackage } from '#/features/auctionAccount';
import { PackageItem } from './PackageItem';
import { useDepositPayment } from './useDepositPayment';

interface PackagesProps {
  packages?: DepositPackage[];
  isLoading: boolean;
  fromScreen?: string;
}

export function Packages({ packages, isLoading, fromScreen }: PackagesProps) {
  const { pay, chosen } = useDepositPayment(fromScreen);

  if (packages) {
    return (
      <VStack gap="$3">
        {packages.map(item => (
          <PackageItem
            key={item.product_id}
            item={item}
            isChosen={item === chosen}
            isDisabled={chosen !== undefined}
            onPressItem={() => void pay(item)}
          />
        ))}
      </VStack>
    );
  }
  return (
    <Box minH={300} justifyContent="center">
      {isLoading ? <Loader /> : <LoadFailure />}
    </Box>
  );
}
