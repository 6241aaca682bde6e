/*
 * Lets the user choose makes and models, and reports each choice through onChange. One set of
 * properties for each of the two feeds either the menus of wide browser windows or, elsewhere,
 * rows that open a picker. No selection is kept here: the caller has to merge the reported part
 * into its own and pass the result back.
 */
import { isWeb } from '@sellvane/platform/device';
import type { ReactNode } from 'react';
import { Box } from '#/components/kit';
import { LoadFailure } from '#/components/LoadFailure';
import { Options } from '#/components/Options';
import { translate } from '#/core/texts';
import type { OptionItem } from '#/core/vocabulary';
import { useIsLargeSinceOpening } from '#/core/windowSize';
import { MakeModelFiltersWeb } from './MakeModelFiltersWeb';
import { PickerRow } from './PickerRow';

export interface CarSelection {
  selectedMakes: OptionItem[];
  selectedModels: OptionItem[];
}

interface MakeAndModelProps {
  selection: CarSelection;
  /**
   * An empty list of options disables its control, so models cannot be opened until some are on
   * offer.
   */
  makesOptions: OptionItem[];
  modelOptions: OptionItem[];
  hasFailed: boolean;
  onChange: (choice: Partial<CarSelection>) => void;
}

/** The models on offer are those of the chosen makes, so other makes leave none chosen. */
export function MakeAndModel({
  selection,
  makesOptions,
  modelOptions,
  hasFailed,
  onChange,
}: MakeAndModelProps) {
  // The hook stands before isWeb on purpose: the other way round, && would skip its call outside
  // browsers.
  const isWideWeb = useIsLargeSinceOpening() && isWeb;
  const { selectedMakes, selectedModels } = selection;

  // Has to stay below the hook, which must run on every render, failed or not.
  if (hasFailed) return <LoadFailure />;
  const make = {
    title: translate('make'),
    testID: 'filters-make-nav-btn',
    dataList: makesOptions,
    selectedItems: selectedMakes,
    // Both lists go in one call, so the caller never holds new makes beside models of the old
    // ones. Adding a second make to a first empties the models too, and so does the picker's
    // reset, which applies an empty list.
    onApply: (makes: OptionItem[]) => onChange({ selectedMakes: makes, selectedModels: [] }),
  };
  const model = {
    title: translate('model'),
    testID: 'filters-model-nav-btn',
    dataList: modelOptions,
    selectedItems: selectedModels,
    // Leaves the makes out of the change, so the caller must keep those it has.
    onApply: (models: OptionItem[]) => onChange({ selectedModels: models }),
  };

  if (isWideWeb) {
    return (
      <Box px="$4" pt="$3">
        <MakeModelFiltersWeb {...make} isDisabled={!makesOptions.length} />
        <MakeModelFiltersWeb {...model} isDisabled={!modelOptions.length} />
      </Box>
    );
  }
  return (
    <>
      <Picker {...make} row={<MakeFilters makes={selectedMakes} isDisabled={!makesOptions.length} />} />
      <Picker {...model} row={<ModelFilters models={selectedModels} isDisabled={!modelOptions.length} />} />
    </>
  );
}

interface PickerProps {
  title: string;
  testID: string;
  dataList: OptionItem[];
  selectedItems: OptionItem[];
  onApply: (selection: OptionItem[]) => void;
  row: ReactNode;
}

/** With nothing to choose from, it is only a row. */
function Picker({ testID, row, ...options }: PickerProps) {
  if (!options.dataList.length) return row;
  return (
    <Options
      {...options}
      multiSelect
      filterable
      isChangeOnType
      handlerProps={{ testID }}
      handler={() => row}
      pressedBgColor="$grey50"
      reset={() => options.onApply([])}
    />
  );
}

export function MakeFilters({ makes, isDisabled }: { makes: OptionItem[]; isDisabled: boolean }) {
  return <PickerRow label={translate('make')} selected={makes} isDisabled={isDisabled} />;
}

export function ModelFilters({ models, isDisabled }: { models: OptionItem[]; isDisabled: boolean }) {
  return <PickerRow label={translate('model')} selected={models} isDisabled={isDisabled} />;
}
