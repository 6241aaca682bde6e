import { HStack } from '#/components/kit';
import { TextLink } from '#/components/TextLink';
import { FORGOT_PASSWORD_URL, getBaseUrl } from '#/core/addresses';
import { EVENTS, trackEvent } from '#/core/analytics';
import { openOutside } from '#/core/links';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { translate } from '#/core/texts';

export function ForgotPassword() {
  const openResetPage = () => {
    trackEvent(
      'EVENT_NAME_FORGOT_PASSWORD',
      {
        pagetype: EVENTS.PAGE_TYPE_LOGIN_PAGE,
        pagegroup: EVENTS.PAGE_GROUP_LOGIN,
      },
      ExceptionContexts.EVENT_NAME_FORGOT_PASSWORD,
    );
    getBaseUrl(FORGOT_PASSWORD_URL)
      .then(address => openOutside(address, ExceptionContexts.FORGOT_PASSWORD_LINK_EXCEPTION))
      .catch(reportAs(ExceptionContexts.FORGOT_PASSWORD_URL_EXCEPTION));
  };

  return (
    <HStack justifyContent="flex-end" mt={-12}>
      <TextLink testID="login-forget-pass-link" color="$primary500" underline onPress={openResetPage}>
        {translate('forgot_password')}
      </TextLink>
    </HStack>
  );
}
