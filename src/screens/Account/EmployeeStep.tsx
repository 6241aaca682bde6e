import type { ReactNode } from 'react';
import { Form } from '#/components/Form';
import { Screen } from '#/components/Screen';
import { useRoutes } from '#/core/routes';
import { type TextKey, translate } from '#/core/texts';
import { useIsLargeLayout } from '#/core/windowSize';

interface EmployeeStepProps {
  buttonTitle: TextKey;
  isDisabled?: boolean;
  isLoading: boolean;
  onSubmit: () => unknown;
  children: ReactNode;
}

/** One of the two pages on which an employee is added or changed. */
export function EmployeeStep({ buttonTitle, isDisabled, ...form }: EmployeeStepProps) {
  const routes = useRoutes();
  const isLarge = useIsLargeLayout();
  return (
    <Screen bg="$white" pb="$0">
      <Form
        {...form}
        buttonTitle={translate(buttonTitle)}
        buttonProps={{ testID: 'user-next-action-btn', isDisabled }}
        cancelProps={{
          testID: 'user-cancel-action-btn',
          onPress: isLarge ? () => routes.answerOpener('UserProfiles') : routes.goBack,
        }}
      />
    </Screen>
  );
}
