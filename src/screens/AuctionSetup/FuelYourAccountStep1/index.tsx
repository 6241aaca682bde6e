import { useQuestionGuard } from '@sellvane/platform/overlay/fingerGuard';
import { useHeaderBack } from '#/components/BackButton/useHeaderBack';
import { Form } from '#/components/Form';
import { Box, Text } from '#/components/kit';
import { QuestionLine } from '#/components/QuestionLine';
import { Screen } from '#/components/Screen';
import { contactSellvane } from '#/core/links';
import { SCREENS, useParams } from '#/core/routes';
import { translate } from '#/core/texts';
import { useGetAuctionPackagesQuery } from '#/features/auctionAccount';
import { Packages } from './Packages';

/** The security deposits. Choosing one leads to its payment. */
export function FuelYourAccountStep1Screen() {
  const fromScreen = useParams<'FuelYourAccountStep1Screen'>()?.fromScreen;
  const packages = useGetAuctionPackagesQuery();
  const isLoading = packages.isFetching && !packages.data;
  // A tap on one of them chooses it at once.
  useQuestionGuard(isLoading);
  useHeaderBack(fromScreen === SCREENS.Overview ? 'PreLoginScreen' : 'SelectAccountScreen');

  return (
    <Screen safeArea py="$0">
      <Form buttonTitle="" isButtonVisible={false} onSubmit={() => {}}>
        <Text my="$4" variant="paragraph" textAlign="left">
          {translate('fuel_your_account_screen.description')}
        </Text>
        <Packages packages={packages.data} isLoading={isLoading} fromScreen={fromScreen} />
        {isLoading ? null : (
          <Box py="$2">
            <QuestionLine
              variant="large"
              question={translate('fuel_your_account_screen.questions')}
              answer={translate('fuel_your_account_screen.contact_us')}
              onPress={() => void contactSellvane()}
            />
          </Box>
        )}
      </Form>
    </Screen>
  );
}
