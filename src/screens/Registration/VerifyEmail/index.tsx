import { Form } from '#/components/Form';
import { images } from '#/components/images';
import { Notice } from '#/components/Notice';
import { QuestionLine } from '#/components/QuestionLine';
import { Screen } from '#/components/Screen';
import { contactSellvane } from '#/core/links';
import { useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';

/** After the sign-up: the account opens with the link in the mail. */
export function VerifyEmailScreen() {
  const { resetTo } = useRoutes();
  return (
    <Screen safeArea>
      <Form
        buttonTitle={translate('verify_email_screen.login')}
        buttonProps={{ testID: 'verify-email-login-btn' }}
        onSubmit={() => resetTo('OnboardingScreen', 'LoginScreen')}
        withBottomSpacing={false}
        isCentered
        scrollViewProps={{ contentContainerStyle: { flexGrow: 1 } }}
      >
        <Notice
          picture={{ source: images.verify_email.paper_plane, w: 176, h: 91, alt: 'Verify Email' }}
          title={translate('verify_email_screen.title')}
          text={translate('verify_email_screen.description')}
        />
        <QuestionLine
          question={translate('verify_email_screen.need_help')}
          answer={translate('verify_email_screen.contact_us')}
          answerStyle={{ variant: 'title' }}
          onPress={contactSellvane}
        />
      </Form>
    </Screen>
  );
}
