import { useRoutes } from '#/core/routes';
import { useAppDispatch } from '#/core/state/hooks';
import { fetchDealerDetails } from '#/features/session';
import type { SetupAccountValues } from './setupAccountSchema';
import { fullUaeNumber } from '#/features/phone/uaeMobileNumber';
import { useCreateAutoAgentMutation } from './useCreateAutoAgentMutation';

/** Creates the dealer profile and goes on to its documents. */
export function useSetupAccount() {
  const dispatch = useAppDispatch();
  const routes = useRoutes();

  /** The profile may be there already: the answer to an earlier attempt got lost on its way. */
  const hasProfile = async () => {
    const { accounts } = await dispatch(fetchDealerDetails()).unwrap();
    return Boolean(accounts.auto_agent);
  };

  const [createAutoAgent, { isLoading }] = useCreateAutoAgentMutation({
    onSuccess: async ({ success }, { agent_type }) => {
      if (!success && !(await hasProfile())) return;
      if (!routes.isInFront()) return;
      routes.resetTo('SelectAccountScreen', { screen: 'DocumentUploadScreen', params: { agent_type } });
    },
  });

  const submit = (values: SetupAccountValues) =>
    createAutoAgent({ ...values, phone_number: fullUaeNumber(values.phone_number) });

  return { submit, isLoading };
}
