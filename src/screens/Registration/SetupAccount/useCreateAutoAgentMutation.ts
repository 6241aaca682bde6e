import type { Made } from '@sellvane/platform/requests/changes';
import { type MutationOptions, useApiMutation } from '#/core/requests';
import { type Business, createDealerProfile } from '#/features/session/dealerProfile';
import type { SetupAccountValues } from './setupAccountSchema';

export const useCreateAutoAgentMutation = (
  options: MutationOptions<Made<void, Business>, SetupAccountValues>,
) => useApiMutation(createDealerProfile<SetupAccountValues>, options);
