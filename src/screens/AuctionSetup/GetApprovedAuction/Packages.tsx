import { Box, Text } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { formatCurrency } from '#/core/format';
import { translate } from '#/core/texts';
import type { DepositPackage } from '#/features/auctionAccount';

interface PackagesProps {
  packages?: DepositPackage[];
  isLoading: boolean;
}

/** The deposits to choose from later, at a glance. */
export function Packages({ packages, isLoading }: PackagesProps) {
  if (!packages)
    return isLoading ? (
      // As high as the packages, so that nothing below them moves.
      <Box minH={240}>
        <Loader />
      </Box>
    ) : null;
  return (
    <Box mt="$2" px="$3" borderWidth={1} borderRadius="$md" borderColor="$blue500" bg="$white">
      {packages.map((item, index) => (
        <PackageItem key={item.product_id} item={item} isLast={index === packages.length - 1} />
      ))}
    </Box>
  );
}

function PackageItem({ item, isLast }: { item: DepositPackage; isLast: boolean }) {
  return (
    <Box py="$2" borderBottomWidth={isLast ? 0 : 1} borderColor="$blue500">
      <Text fontFamily="$medium" color="$blue600" textAlign="left">
        {`• ${translate('get_approved_auction_screen.price', { value: formatCurrency(item.price) })}`}
      </Text>
      <Text variant="caption" textAlign="left">
        {item.product_title}
      </Text>
    </Box>
  );
}
