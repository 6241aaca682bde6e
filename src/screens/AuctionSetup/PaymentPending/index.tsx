import { Form } from '#/components/Form';
import { images } from '#/components/images';
import { Notice } from '#/components/Notice';
import { Screen } from '#/components/Screen';
import { useParams, useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';

/** Tells an applicant that only the deposit is missing. */
export function PaymentPendingScreen() {
  const routes = useRoutes();
  const fromScreen = useParams<'PaymentPendingScreen'>()?.fromScreen;
  return (
    <Screen pb="$0">
      <Form
        buttonTitle={translate('payment_pending_screen.complete_payment')}
        buttonProps={{ testID: 'complete-payment-btn' }}
        onSubmit={() => routes.open('FuelYourAccountStep1Screen', { fromScreen })}
        scrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}
      >
        <Notice
          picture={{ source: images.onboarding.slide4, w: 220, h: 200, alt: 'Payment Pending' }}
          title={translate('payment_pending_screen.title')}
          text={translate('payment_pending_screen.description')}
        />
      </Form>
    </Screen>
  );
}
