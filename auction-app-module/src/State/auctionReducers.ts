import { locale } from '../Translations';
import { tenant } from './tenantState';
import { user } from './userState';

/** The module's part of the host's central store, under its root keys. */
export const auctionReducers = { user, tenant, locale };
