import { performPublicRequest } from '../Client/performRequest';
import type { Tenant } from '../State/tenantState';
import { at } from './callBackOffice';

/** The whole answer: its headers may carry a session. */
export const getTenantDetails = () =>
  performPublicRequest<{ success: boolean; tenant: Tenant }>(at`current/public_details`, {
    withSession: true,
  });
