import { usePackageInfo } from '#/features/session';
import { creditRules } from './availability';

/** What the signed-in account's package can pay for. */
export const useCredits = () => creditRules(usePackageInfo());
