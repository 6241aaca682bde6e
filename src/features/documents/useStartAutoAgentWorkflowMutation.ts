import { sendOrFind } from '@sellvane/platform/requests/sendOrFind';
import { getBaseUrl, START_AUTO_AGENT_WORKFLOW } from '#/core/addresses';
import { confirmed, fetchNext } from '#/core/client';
import { type MutationOptions, useApiMutation } from '#/core/session';
import { DEALER_ACCOUNT_STATUS } from '#/core/vocabulary';
import { fetchDealerInfo } from '#/features/session';

/** Hands the application with all its documents to the marketplace's team. */
const startAutoAgentWorkflowApi = () =>
  sendOrFind<unknown>(
    async () => confirmed(await fetchNext(await getBaseUrl(START_AUTO_AGENT_WORKFLOW))),
    async () =>
      (await fetchDealerInfo()).accounts.auto_agent?.status === DEALER_ACCOUNT_STATUS.VERIFICATION_PENDING ||
      undefined,
  );

export const useStartAutoAgentWorkflowMutation = (options: MutationOptions<unknown, void>) =>
  useApiMutation(startAutoAgentWorkflowApi, options);
