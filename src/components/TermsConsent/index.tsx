import { useQuestionGuard } from '@sellvane/platform/overlay/fingerGuard';
import { Text } from '#/components/kit';
import { useRoutes } from '#/core/routes';
import { translate } from '#/core/texts';

interface TermsConsentProps {
  /** The screen's part of the catalogue. */
  texts: 'document_upload_screen' | 'get_approved_auction_screen';
}

/** What an applicant agrees to by going on, with the way to the terms. */
export function TermsConsent({ texts }: TermsConsentProps) {
  const routes = useRoutes();
  // "Continue" lies where the last page had its button, and would agree to them unread.
  useQuestionGuard();
  return (
    <Text variant="caption" color="$grey500" textAlign="left">
      {translate(`${texts}.permission.text1`)}{' '}
      <Text
        variant="caption"
        color="$blue600"
        underline
        role="link"
        onPress={() => routes.open('TermsOfUseScreen')}
      >
        {translate(`${texts}.permission.text2`)}
      </Text>{' '}
      {translate(`${texts}.permission.text3`)}
    </Text>
  );
}
