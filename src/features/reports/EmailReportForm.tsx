import { useFingerGuard } from '@sellvane/platform/overlay/fingerGuard';
import { useFirstFocus } from '@sellvane/platform/overlay/useFirstFocus';
import { Spoken } from '@sellvane/platform/Spoken';
import { TextField } from '#/components/Form';
import { ExportDone } from '#/components/icons/ExportDone';
import { Button, ButtonSpinner, ButtonText, Center, Heading, Text, VStack } from '#/components/kit';
import { translate } from '#/core/texts';
import { useEmailReport } from './useEmailReport';

interface EmailReportFormProps {
  /** What the test ids of its parts begin with. */
  testID: string;
  /** Asks for the report. Throws when it will not be sent. */
  send: (email: string) => Promise<void>;
  onClose: () => void;
  /** At a desk: the field has the focus, and the button is closer to it. */
  isModalView?: boolean;
}

/** Asks where a report shall go, and tells when it has gone. */
export function EmailReportForm({ testID, send, onClose, isModalView }: EmailReportFormProps) {
  const { email, setEmail, error, isLoading, isDone, submit } = useEmailReport(send);

  // On phones that would bring up the keyboard before anybody has read what it is for.
  const page = useFirstFocus(isDone, isModalView);
  useFingerGuard(isDone);

  if (isDone) {
    return (
      <VStack ref={page} gap="$6" pt="$3">
        <Spoken text={translate('done_report_generation_heading')}>
          <Heading variant="title" textAlign="center">
            {translate('done_report_generation_heading')}
          </Heading>
        </Spoken>
        <Center>
          <ExportDone />
        </Center>
        <Button size="xl" testID={`${testID}-done-btn`} onPress={onClose}>
          <ButtonText fontFamily="$heading" variant="large">
            {translate('done')}
          </ButtonText>
        </Button>
      </VStack>
    );
  }

  return (
    <VStack ref={page} gap="$4" pt="$1">
      <Text testID={`${testID}-heading`} variant="large">
        {translate('generate_report_subheading')}
      </Text>
      <TextField
        label={translate('email_address')}
        labelTestID={`${testID}-email-text`}
        error={error && translate(error)}
        errorTestID={`${testID}-error-message`}
        testID={`${testID}-email-field`}
        placeholder={translate('email_placeholder')}
        value={email.trim()}
        onChangeText={setEmail}
        // It keeps the focus: a wrong address can be put right at once.
        submitBehavior="submit"
        onSubmitEditing={({ nativeEvent }) => submit(nativeEvent.text)}
        returnKeyType="send"
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
      />
      <Button
        size="xl"
        testID={`${testID}-submit-btn`}
        mt={isModalView ? '$0' : '$4'}
        isDisabled={!email || isLoading}
        aria-busy={isLoading}
        onPress={() => submit(email)}
      >
        {isLoading ? (
          <ButtonSpinner />
        ) : (
          <ButtonText fontFamily="$heading" variant="large">
            {translate('submit')}
          </ButtonText>
        )}
      </Button>
    </VStack>
  );
}
