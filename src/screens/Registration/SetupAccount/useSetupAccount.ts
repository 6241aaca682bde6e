import { useRoutes } from '#/core/routes';
import { useShowToast } from '#/core/state/toastState';
import { fullUaeNumber } from '#/features/phone/uaeMobileNumber';
import type { SetupAccountValues } from './setupAccountSchema';
import { useCreateAutoAgentMutation } from './useCreateAutoAgentMutation';

/** Creates the dealer profile and goes on to its documents. */
export function useSetupAccount() {
  const routes = useRoutes();
  const showToast = useShowToast();

  const [createAutoAgent, { isLoading }] = useCreateAutoAgentMutation({
    onSuccess: (created, sent) => {
      if (JSON.stringify(created) !== JSON.stringify(sent)) showToast('warning', 'first_try_holds');
      if (!routes.isInFront()) return;
      const { agent_type } = created;
      routes.resetTo('SelectAccountScreen', { screen: 'DocumentUploadScreen', params: { agent_type } });
    },
  });

  const submit = (values: SetupAccountValues) =>
    createAutoAgent({ ...values, phone_number: fullUaeNumber(values.phone_number) });

  return { submit, isLoading };
}
