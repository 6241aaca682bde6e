import { useNavigation } from '@react-navigation/native';
import { text } from '@sellvane/platform/readers';
import type { ComponentProps } from 'react';
import { auctionFilterEvents } from '../Analytics/eventParams';
import { triggerEvent } from '../Analytics/triggerEvent';
import { IC_ENGINE } from '../Assets/Images';
import * as types from '../Constants/Constants';
import { INPUT_SELECTION_LIST, MAIN_FILTERS_SCREEN } from '../Constants/RouteNames';
import type { MakeWithLogo } from '../Helpers/getMakeIconsArray';
import { navigateUsingHook } from '../Navigation/navigateUsingHook';
import type { FilterField, FilterOption } from '../Records/FilterField';
import { useAuctionUser } from '../State/hooks';
import { BottomSheetSelector } from '../Widgets/Inputs/BottomSheetSelector';
import { CustomSlider } from '../Widgets/Inputs/CustomSlider';
import { FormInput } from '../Widgets/Inputs/FormInput';
import { SingleSelectInputField } from '../Widgets/Inputs/SingleSelectInputField';
import { afterPick } from './filterRules';
import { InputSelectorView } from './InputSelectorView';
import { MultiChipSelector } from './MultiChipSelector';
import { SelectionListField } from './SelectionListField';
import type { FilterForm } from './useFilterForm';

interface RenderFilterProps {
  item: FilterField;
  form: FilterForm;
  titleError?: string;
  makeDataList?: MakeWithLogo[];
}

/** One field of a form, drawn by its type, which also says what it holds. */
export function RenderFilterAccordingToType({ item, form, titleError, makeDataList }: RenderFilterProps) {
  const navigation = useNavigation();
  const user = useAuctionUser();
  const { key, title, imgSrc, eventName } = item;
  const options = (item.data ?? []) as FilterOption[];
  const chosen = [item.selectedValue ?? []].flat() as FilterOption[];
  const testID = `field-${key}`;

  const write = (changes: Partial<FilterField>) => form.change(key, changes);
  const trackAndWrite = (changes: Partial<FilterField>) => {
    if (eventName) triggerEvent(eventName, auctionFilterEvents(user, eventName, form.values));
    write(changes);
  };

  switch (item.type) {
    case types.INPUT_SELECTOR_VIEW: {
      const openList = () =>
        navigateUsingHook(navigation, INPUT_SELECTION_LIST, {
          data: options,
          title: title?.toLowerCase(),
          route: MAIN_FILTERS_SCREEN,
          selectionKey: key,
          props: { item, values: form.values },
        });
      return <InputSelectorView img={imgSrc} title={title} value={chosen[0]?.name} onPress={openList} />;
    }
    case types.SELECTION_LIST_VIEW:
      return (
        <SelectionListField
          field={item as ComponentProps<typeof SelectionListField>['field']}
          makeDataList={makeDataList}
          onChange={write}
        />
      );
    case types.CUSTOM_SLIDER:
      return (
        <CustomSlider
          testID={testID}
          title={title}
          imageResource={imgSrc}
          minVal={item.minValue ?? 0}
          maxVal={item.maxValue ?? 1}
          values={item.values}
          updatedValues={values => trackAndWrite({ values })}
          onTyping={range => form.expect(key, range)}
        />
      );
    case types.SINGLE_SELECT_INPUT_FIELD:
      return (
        <SingleSelectInputField
          testID={testID}
          title={title ?? ''}
          imageResource={imgSrc}
          options={options}
          selectedValue={chosen.at(-1)}
          onItemPress={option => trackAndWrite({ selectedValue: afterPick(item, option) })}
        />
      );
    case types.MULTI_SELECT_CHIP_SELECTOR:
      return (
        <MultiChipSelector
          img={imgSrc}
          title={title}
          options={options}
          selectedValue={chosen}
          onChipPress={option => write({ selectedValue: afterPick(item, option) })}
        />
      );
    case types.INPUT_FIELD:
      return (
        <FormInput
          testID={testID}
          img={imgSrc}
          title={title}
          placeholder={item.placeHolder}
          value={text(item.selectedValue) ?? ''}
          error={titleError}
          onChangeText={selectedValue => trackAndWrite({ selectedValue })}
        />
      );
    case types.MULTI_SELECT_BOTTOM_SHEET:
      return key === types.STATUS ? null : (
        <BottomSheetSelector
          testID={testID}
          header={title}
          imgSrc={IC_ENGINE}
          options={options}
          selectedValue={chosen}
          multiSelect
          isEditable
          onValueSelected={selectedValue => trackAndWrite({ selectedValue })}
        />
      );
    default:
      return null;
  }
}
