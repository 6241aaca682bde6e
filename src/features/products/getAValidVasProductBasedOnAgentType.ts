import { AGENT_ACCOUNT_TYPE, OP_VAS_SALES_TO_RENTAL_MAPPING, type AgentAccountType } from '#/core/vocabulary';

/** The product under the slug that this kind of agent uses. */
export const getAValidVasProductBasedOnAgentType = (agentType: AgentAccountType, slug: string) =>
  (agentType === AGENT_ACCOUNT_TYPE.RENTAL && OP_VAS_SALES_TO_RENTAL_MAPPING[slug]) || slug;
