import { Keyboard } from 'react-native';
import { Center, Text } from '#/components/kit';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';
import {
  transformToParams,
  useListingsFiltersCountSelector,
  useListingsFiltersSelector,
} from '#/features/listings';
import { HeaderAction } from './HeaderAction';

export interface FilterProps {
  /** Given where the form has a place beside the list; else it opens as a screen. */
  onFilter?: () => void;
}

export function Filter({ onFilter }: FilterProps) {
  const { open } = useRoutes();
  const filters = useListingsFiltersSelector();
  const count = useListingsFiltersCountSelector();

  const openFilters = () => {
    Keyboard.dismiss();
    const { sortOption: _, ...chosen } = transformToParams(filters);
    open('FilterScreen', chosen);
  };
  return (
    <PressableWithEffect flex={1} testID="lpv-filter-btn" onPress={onFilter ?? openFilters}>
      <HeaderAction icon="filter-list-alt" text={translate('filters')}>
        {count ? (
          <Center minW="$5" minH="$5" px="$1" borderRadius="$full" bg="$primary500">
            <Text fontFamily="$heading" variant="caption" color="$white">
              {count}
            </Text>
          </Center>
        ) : null}
      </HeaderAction>
    </PressableWithEffect>
  );
}
