import { Fragment } from 'react';
import { Box, Button, ButtonText, Divider, Text, VStack } from '#/components/kit';
import { Loader } from '#/components/Loader';
import { useAppDispatch } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { useIsLargeLayout } from '#/core/windowSize';
import { calculateCredits, useCreditCalculatorSelector } from '#/features/credits/creditsCalculatorState';
import { FailurePanel } from '#/features/credits/FormPage';
import { useOpenCreditsPage } from '#/features/credits/useOpenCreditsPage';
import { ResultLine } from './ResultLine';
import { resultRows } from './resultRows';
import { useFailedStep } from './useFailedStep';

const BOX = { testID: 'credits-calculator-results', minH: 255 };

export function ResultContent({ closePopup }: { closePopup: () => void }) {
  const isLarge = useIsLargeLayout();
  const openPage = useOpenCreditsPage();
  const dispatch = useAppDispatch();
  const { results, isLoading, error, savedData } = useCreditCalculatorSelector();
  useFailedStep(error, () => savedData && void dispatch(calculateCredits(savedData)));

  const calculateAgain = () => {
    closePopup();
    openPage('CreditsCalculator');
  };

  return (
    <VStack gap="$3">
      {error ? (
        <FailurePanel {...BOX} />
      ) : (
        <>
          <Text>{`${translate('account_screen.credits_calculator.below_credits')}:`}</Text>
          <Box {...BOX} px="$3" borderRadius="$md" bg="$trueGray50">
            {resultRows(results ?? []).map((row, index) => (
              <Fragment key={row.slug}>
                {index > 0 ? <Divider bg="$grey100" /> : null}
                <ResultLine {...row} />
              </Fragment>
            ))}
            {isLoading ? <Loader /> : null}
          </Box>
        </>
      )}
      {/* On phones the form is still there, below the sheet. */}
      {isLarge ? (
        <Button testID="calculate-again-btn" size="xl" onPress={calculateAgain}>
          <ButtonText fontFamily="$heading" variant="large">
            {translate('account_screen.credits_calculator.fields.calculate_again')}
          </ButtonText>
        </Button>
      ) : null}
    </VStack>
  );
}
