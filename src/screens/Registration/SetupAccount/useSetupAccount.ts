import { useRoutes } from '#/core/routes';
import { fullUaeNumber } from '#/features/phone/uaeMobileNumber';
import type { SetupAccountValues } from './setupAccountSchema';
import { useCreateAutoAgentMutation } from './useCreateAutoAgentMutation';

/** Creates the dealer profile and goes on to its documents. */
export function useSetupAccount() {
  const routes = useRoutes();

  const [createAutoAgent, { isLoading }] = useCreateAutoAgentMutation({
    onSuccess: agent_type => {
      if (!routes.isInFront()) return;
      routes.resetTo('SelectAccountScreen', { screen: 'DocumentUploadScreen', params: { agent_type } });
    },
  });

  const submit = (values: SetupAccountValues) =>
    createAutoAgent({ ...values, phone_number: fullUaeNumber(values.phone_number) });

  return { submit, isLoading };
}
