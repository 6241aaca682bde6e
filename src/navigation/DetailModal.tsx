import { NavigationContainerRefContext } from '@react-navigation/native';
import { type ComponentType, use, useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton } from '#/components/CloseButton';
import { ErrorHandler } from '#/components/ErrorHandler';
import { Modal, ModalBackdrop, ModalContent } from '#/components/kit';
import {
  DETAIL_MODAL_STATE,
  type DetailModalPage,
  type DetailModalState,
  resetDetailModal,
} from '#/core/state/detailModalState';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { type TextKey, translate } from '#/core/texts';
import * as families from './families';

/** What every page shown here is given beside its own parameters. */
export interface DetailModalPageProps {
  closeModal: () => void;
  /** There is no header here: the page draws its own title. */
  isModalView: boolean;
}

const pages: Record<DetailModalPage, ComponentType<Partial<DetailModalPageProps>>> = {
  [DETAIL_MODAL_STATE.COTD]: families.cotdBooking('CotdBooking'),
  [DETAIL_MODAL_STATE.LISTING_DPV]: families.listings('ListingDetails'),
  [DETAIL_MODAL_STATE.LEADS_DPV]: families.leads('LeadDetails'),
  [DETAIL_MODAL_STATE.CREDITS_CALCULATOR]: families.credits('CreditsCalculator'),
  [DETAIL_MODAL_STATE.CREDITS_CONSUMPTION_HISTORY]: families.credits('CreditsConsumptionHistory'),
  [DETAIL_MODAL_STATE.LEARN_MORE_CREDITS_CURRENCY]: families.credits('CreditsCurrencyView'),
  [DETAIL_MODAL_STATE.SPIN_PHOTOGRAPHY_FORM]: families.photography('SpinPhotography'),
};

/** What screen readers call the modal. */
const names: Record<DetailModalPage, TextKey> = {
  [DETAIL_MODAL_STATE.COTD]: 'cotd_booking',
  [DETAIL_MODAL_STATE.LISTING_DPV]: 'listing_details',
  [DETAIL_MODAL_STATE.LEADS_DPV]: 'leads_history',
  [DETAIL_MODAL_STATE.CREDITS_CALCULATOR]: 'account_screen.credits_calculator.nav_item_title',
  [DETAIL_MODAL_STATE.CREDITS_CONSUMPTION_HISTORY]: 'account_screen.credits_consumption.nav_item_title',
  [DETAIL_MODAL_STATE.LEARN_MORE_CREDITS_CURRENCY]: 'learn_more_credits_screen.title',
  [DETAIL_MODAL_STATE.SPIN_PHOTOGRAPHY_FORM]: 'account_screen.spin_photography.title',
};

const WIDTH = 480;
/** The graphs of a listing's figures need more room. */
const widths: Partial<Record<DetailModalPage, number>> = { [DETAIL_MODAL_STATE.LISTING_DPV]: 900 };

/** Wide windows open some pages over the current screen instead of leaving it. */
export function DetailModal() {
  const { showModal, childComponent, ...request } = useAppSelector(state => state.detailModalState);
  return showModal && childComponent ? <OpenModal page={childComponent} {...request} /> : null;
}

type OpenModalProps = Pick<DetailModalState, 'position' | 'childrenProps' | 'containerProps'> & {
  page: DetailModalPage;
};

function OpenModal({ page, position, childrenProps, containerProps }: OpenModalProps) {
  const closeModal = useCloseModal();
  const Page = pages[page];
  const isPanel = position === 'right';
  const { top } = useSafeAreaInsets();
  return (
    <Modal
      isOpen
      accessibilityLabel={translate(names[page])}
      onClose={closeModal}
      alignItems={isPanel ? 'flex-end' : 'center'}
    >
      <ModalBackdrop />
      <ModalContent
        testID="detail-modal"
        bg="$white"
        w={sizeOf(containerProps.width) ?? widths[page] ?? WIDTH}
        maxWidth="100%"
        {...(isPanel ? { h: '100%', maxHeight: '100%', pt: top } : heightOf(containerProps.maxH))}
        borderRadius={isPanel ? '$none' : undefined}
      >
        <CloseButton
          testID="detail-modal-close"
          iconSize="md"
          alignSelf="flex-end"
          m="$3"
          onPress={closeModal}
        />
        <ErrorHandler>
          <Page {...childrenProps} closeModal={closeModal} isModalView />
        </ErrorHandler>
      </ModalContent>
    </Modal>
  );
}

/** Closes the modal; also by itself once another screen comes up below it, be it the login after a lost session. */
function useCloseModal() {
  const dispatch = useAppDispatch();
  const navigation = use(NavigationContainerRefContext);

  useEffect(() => {
    const below = navigation?.getCurrentRoute()?.key;
    return navigation?.addListener('state', () => {
      if (navigation.getCurrentRoute()?.key !== below) dispatch(resetDetailModal());
    });
  }, [navigation, dispatch]);

  return () => void dispatch(resetDetailModal());
}

/** With a limit the modal is as high as its page, and keeps room for one that is still loading. */
function heightOf(limit: string | number | undefined) {
  return limit ? ({ minHeight: '60%', maxHeight: sizeOf(limit) } as const) : ({ h: '80%' } as const);
}

/** Openers give sizes as a browser writes them: "437px", "95vh". The modal fills the window, so its share is a percentage. */
function sizeOf(size: string | number | undefined) {
  if (typeof size !== 'string') return size;
  const value = parseFloat(size);
  return size.endsWith('px') ? value : (`${value}%` as const);
}
