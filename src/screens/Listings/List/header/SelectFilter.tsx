import { Keyboard } from 'react-native';
import { PressableWithEffect } from '#/components/PressableWithEffect';
import { EVENTS } from '#/core/analytics';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { beginSelecting, setSelectActive, useListingSetActive } from '#/features/listings';
import { trackListingsPage } from '../trackListingsPage';
import { HeaderAction } from './HeaderAction';

/** Turns select mode on and off. */
export function SelectFilter() {
  const dispatch = useAppDispatch();
  const isActive = useListingSetActive();

  const toggle = () => {
    Keyboard.dismiss();
    dispatch(isActive ? setSelectActive(false) : beginSelecting());
    trackListingsPage('EVENT_NAME_SELECT_MODE_CLICK', {
      page_section: EVENTS.PAGE_SECTION_SELECT_MODE,
      name: EVENTS.EVENT_ATTRIBUTE_SELECT_OPTION,
      value: isActive ? EVENTS.EVENT_ATTRIBUTE_CANCEL : EVENTS.EVENT_ATTRIBUTE_SELECT,
    });
  };
  return (
    <PressableWithEffect flex={1} testID="listings-header-active-bulk-selection" onPress={toggle}>
      <HeaderAction
        icon={isActive ? 'close' : 'library-add-check'}
        text={translate(isActive ? 'cancel' : 'select')}
      />
    </PressableWithEffect>
  );
}
