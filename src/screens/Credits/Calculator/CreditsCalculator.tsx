import { useEffect, useEffectEvent } from 'react';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import { useDispatchRead } from '#/core/state/createRequestThunk';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import {
  fetchFieldOptionsData,
  setIsLoadingCredits,
  useCreditCalculatorSelector,
} from '#/features/credits/creditsCalculatorState';
import { FormPage } from '#/features/credits/FormPage';
import { CreditsCalculationForm } from './CreditsCalculationForm';
import { useFailedStep } from './useFailedStep';

/** Tells what each product would cost for a car. */
export function CreditsCalculator({ isModalView }: { isModalView?: boolean }) {
  const dispatch = useAppDispatch();
  const dispatchRead = useDispatchRead();
  const { isLoadingApi, models, listsError } = useCreditCalculatorSelector();
  const hasFailed = !isLoadingApi && models.length === 0;

  const load = useEffectEvent(() => void dispatchRead(fetchFieldOptionsData()));
  useEffect(() => {
    if (isLoadingApi) load();
  }, [isLoadingApi]);
  useFailedStep(hasFailed ? listsError : null, () => dispatch(setIsLoadingCredits(true)));

  return (
    <FormPage title={translate('account_screen.credits_calculator.nav_item_title')} isModalView={isModalView}>
      {isLoadingApi ? <Loader /> : hasFailed ? <LoadFailure mt="$16" /> : <CreditsCalculationForm />}
    </FormPage>
  );
}
