import { getBaseUrl, START_AUTO_AGENT_WORKFLOW } from '#/core/addresses';
import { answerWith, fetchNext, failureOf } from '#/core/client';
import { type MutationOptions, useApiMutation } from '#/core/session';

/** Hands the application with all its documents to the marketplace's team. */
async function startAutoAgentWorkflowApi() {
  const answer = answerWith(
    await fetchNext<{ success?: boolean }>(await getBaseUrl(START_AUTO_AGENT_WORKFLOW)),
  );
  if (answer.success === false) throw failureOf(answer);
  return answer;
}

export const useStartAutoAgentWorkflowMutation = (options: MutationOptions<unknown, void>) =>
  useApiMutation(startAutoAgentWorkflowApi, options);
