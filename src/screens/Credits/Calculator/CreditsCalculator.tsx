import { useEffect } from 'react';
import { Loader } from '#/components/Loader';
import { LoadFailure } from '#/components/LoadFailure';
import { useAppDispatch } from '#/core/state/hooks';
import { useFormatMessage } from '#/core/texts';
import {
  fetchFieldOptionsData,
  setIsLoadingCredits,
  useCreditCalculatorSelector,
} from '#/features/credits/creditsCalculatorState';
import { FormPage } from '#/features/credits/FormPage';
import { CreditsCalculationForm } from './CreditsCalculationForm';

/** Tells what each product would cost for a car. */
export function CreditsCalculator({ isModalView }: { isModalView?: boolean }) {
  const formatMessage = useFormatMessage();
  const dispatch = useAppDispatch();
  const { isLoadingApi, models } = useCreditCalculatorSelector();

  useEffect(() => {
    if (isLoadingApi) void dispatch(fetchFieldOptionsData());
  }, [isLoadingApi, dispatch]);

  return (
    <FormPage
      title={formatMessage('account_screen.credits_calculator.nav_item_title')}
      isModalView={isModalView}
    >
      {isLoadingApi ? (
        <Loader />
      ) : models.length > 0 ? (
        <CreditsCalculationForm />
      ) : (
        <LoadFailure mt="$16" onRetry={() => dispatch(setIsLoadingCredits(true))} />
      )}
    </FormPage>
  );
}
