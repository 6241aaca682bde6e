import { GET } from '../Client/methods';
import { performRequest } from '../Client/performRequest';
import type { Tenant } from '../State/tenantState';
import { getBaseUrl } from './getBaseUrl';

export const getTenantDetails = () =>
  performRequest<{ success?: boolean; tenant?: Tenant }>(GET, `${getBaseUrl()}current/public_details`);
