import { answerWith } from '#/core/client';
import { useRoutes } from '#/core/routes';
import { useAppDispatch } from '#/core/state/hooks';
import { useErrorToast } from '#/core/state/useErrorToast';
import { fetchDealerDetails } from '#/features/session';
import type { SetupAccountValues } from './setupAccountSchema';
import { fullUaeNumber } from './uaeMobileNumber';
import { useCreateAutoAgentMutation } from './useCreateAutoAgentMutation';

/** Creates the dealer profile and goes on to its documents. */
export function useSetupAccount() {
  const dispatch = useAppDispatch();
  const routes = useRoutes();
  const showError = useErrorToast();
  const [createAutoAgent, { isLoading }] = useCreateAutoAgentMutation();

  /** The profile may be there already: the answer to an earlier attempt got lost on its way. */
  const hasProfile = async () => {
    const { accounts } = await dispatch(fetchDealerDetails()).unwrap();
    return Boolean(accounts.auto_agent);
  };

  const create = async (values: SetupAccountValues) => {
    const business = { ...values, phone_number: fullUaeNumber(values.phone_number) };
    const { data } = answerWith(await createAutoAgent(business), 'data');
    if (data.success || (await hasProfile())) {
      routes.resetTo('SelectAccountScreen', {
        screen: 'DocumentUploadScreen',
        params: { agent_type: business.agent_type },
      });
    }
  };

  return { submit: (values: SetupAccountValues) => create(values).catch(() => showError()), isLoading };
}
