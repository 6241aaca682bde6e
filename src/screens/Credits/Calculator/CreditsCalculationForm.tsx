import { Form, TextField } from '#/components/Form';
import { AmountField } from '#/components/Form/AmountField';
import { PickerField } from '#/components/Form/PickerField';
import { useField } from '#/components/Form/useField';
import { Text, VStack } from '#/components/kit';
import { LoadFailure } from '#/components/LoadFailure';
import { translate } from '#/core/texts';
import { useCreditCalculatorSelector } from '#/features/credits/creditsCalculatorState';
import { ChipsField } from './ChipsField';
import { useCalculation } from './useCalculation';
import { useFailedStep } from './useFailedStep';

const FIELDS = 'account_screen.credits_calculator.fields';

export function CreditsCalculationForm() {
  const { emirates, models, trims, targetMarkets, listsError } = useCreditCalculatorSelector();
  const { control, values, setValue, chooseModel, canCalculate, calculate } = useCalculation();
  const year = useField(control, 'year');
  const price = useField(control, 'price');
  const trimsError = values.make_model === '' ? null : listsError;
  useFailedStep(trimsError, () => chooseModel(values.make_model));
  const trimPlaceholder = translate(`${FIELDS}.trim_place_holder`);

  return (
    <Form
      buttonTitle={translate(`${FIELDS}.calculate_credits`)}
      buttonProps={{ testID: 'calculate-credits-btn', isDisabled: !canCalculate }}
      scrollViewProps={{ bounces: false }}
      onSubmit={calculate}
    >
      <VStack testID="credits-calculator-form" gap="$4" pt="$4">
        <Text variant="paragraph" color="$grey600">
          {translate('account_screen.credits_calculator.desc')}
        </Text>
        <ChipsField
          testID="chip-site"
          label={translate(`${FIELDS}.site_id`)}
          options={emirates}
          value={values.site_id}
          onChange={emirate => setValue('site_id', emirate)}
        />
        <PickerField
          testID="select-make-model-btn"
          label={translate(`${FIELDS}.make_or_model`)}
          placeholder={translate(`${FIELDS}.make_or_model_place_holder`)}
          options={models}
          value={values.make_model}
          onChange={chooseModel}
          picker={{
            filterable: true,
            isChangeOnType: true,
            placeholder: translate('account_screen.credits_calculator.search_text_placeholder'),
            reset: () => chooseModel(''),
          }}
        />
        {trimsError ? (
          <LoadFailure />
        ) : (
          <PickerField
            testID="select-trim-btn"
            label={translate(`${FIELDS}.trim`)}
            placeholder={trimPlaceholder}
            options={trims}
            value={values.trim}
            onChange={trim => setValue('trim', trim)}
            isDisabled={!values.make_model}
            picker={{ filterable: true, placeholder: trimPlaceholder, reset: () => setValue('trim', '') }}
          />
        )}
        <TextField
          {...year}
          testID="year-field"
          maxLength={60}
          label={translate(`${FIELDS}.year`)}
          placeholder={translate(`${FIELDS}.year_place_holder`)}
          takesDigitsOnly
          returnKeyType="next"
        />
        <ChipsField
          testID="chip-target-market"
          label={translate(`${FIELDS}.target_market`)}
          options={targetMarkets}
          value={values.targetMarkets}
          onChange={market => setValue('targetMarkets', market)}
        />
        <AmountField
          {...price}
          testID="price-field"
          maxLength={60}
          label={translate(`${FIELDS}.price`)}
          placeholder={translate(`${FIELDS}.price_place_holder`)}
          returnKeyType="next"
        />
      </VStack>
    </Form>
  );
}
