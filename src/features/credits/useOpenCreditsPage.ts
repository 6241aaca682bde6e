import { useRoutes } from '#/core/routes';
import { DETAIL_MODAL_STATE, updateDetailsModalState } from '#/core/state/detailModalState';
import { useAppDispatch } from '#/core/state/hooks';
import { useIsLargeLayout } from '#/core/windowSize';

const panel = { position: 'right' } as const;
const form = { position: 'center', containerProps: { width: '437px', maxH: '95vh' } } as const;

const modals = {
  LearnMoreCreditsCurrency: { ...panel, childComponent: DETAIL_MODAL_STATE.LEARN_MORE_CREDITS_CURRENCY },
  CreditsConsumption: { ...panel, childComponent: DETAIL_MODAL_STATE.CREDITS_CONSUMPTION_HISTORY },
  CreditsCalculator: { ...form, childComponent: DETAIL_MODAL_STATE.CREDITS_CALCULATOR },
  SpinPhotography: { ...form, childComponent: DETAIL_MODAL_STATE.SPIN_PHOTOGRAPHY_FORM },
};

/** Opens one of the pages about credits: as a screen, or at the large layout in the detail modal. */
export function useOpenCreditsPage() {
  const isLarge = useIsLargeLayout();
  const routes = useRoutes();
  const dispatch = useAppDispatch();
  return (page: keyof typeof modals) => {
    if (isLarge) dispatch(updateDetailsModalState({ showModal: true, childrenProps: {}, ...modals[page] }));
    else routes.open(page);
  };
}
