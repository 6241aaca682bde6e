import { useForm, useWatch } from 'react-hook-form';
import { rulesResolver } from '#/components/Form';
import { trackAccountEvent } from '#/core/analytics';
import { useDispatchRead } from '#/core/state/createRequestThunk';
import { resetDetailModal } from '#/core/state/detailModalState';
import { useAppDispatch } from '#/core/state/hooks';
import {
  calculateCredits,
  fetchTrims,
  saveFormData,
  useCreditCalculatorSelector,
} from '#/features/credits/creditsCalculatorState';
import {
  type CalculatorValues,
  creditsCalculatorSchema,
  requestOf,
  valuesOf,
} from './creditsCalculatorSchema';

/** The values of the calculator's form, and what changes and sends them. */
export function useCalculation() {
  const dispatch = useAppDispatch();
  const dispatchRead = useDispatchRead();
  const { savedData, showResultsModal } = useCreditCalculatorSelector();
  const { control, setValue, handleSubmit } = useForm<CalculatorValues>({
    defaultValues: valuesOf(savedData),
    resolver: rulesResolver(creditsCalculatorSchema(new Date().getFullYear())),
  });
  const values = useWatch({ control }) as CalculatorValues;

  const chooseModel = (model: string) => {
    setValue('make_model', model);
    setValue('trim', '');
    if (model) void dispatchRead(fetchTrims(model));
  };

  const calculate = handleSubmit(valid => {
    const request = requestOf(valid);
    trackAccountEvent('EVENT_NAME_CREDITS_CALCULATE', {
      flow_type: 'credits_calculator_page',
      ...request,
    });
    dispatch(saveFormData(request));
    void dispatch(calculateCredits(request));
    // At the large layout the results take the form's place.
    dispatch(resetDetailModal());
  });

  const canCalculate = Object.values(values).every(Boolean) && !showResultsModal;
  return { control, values, setValue, chooseModel, canCalculate, calculate };
}
