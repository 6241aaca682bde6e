import { isWeb } from '@sellvane/platform/device';
import { withTimeLimit } from '@sellvane/platform/requests/timeLimit';
import { IMPERVA_TOKEN_URL } from '#/core/addresses';
import { getXDToken } from '#/core/services/botProtection';
import { getSiteExtension } from '#/core/storage';

const TOKEN_LIMIT = 7_000;

/** Only the production site asks for the token, and only from phones. */
export async function getImpervaModuleXDToken() {
  const site = getSiteExtension();
  if (isWeb || (site && site !== '.com')) return '';
  return withTimeLimit(
    getXDToken(await IMPERVA_TOKEN_URL()),
    TOKEN_LIMIT,
    () => new Error('No bot-protection token in time'),
  );
}

/** A request goes out without the token rather than not at all. */
export async function botProtectionHeaders(): Promise<Record<string, string>> {
  const token = await getImpervaModuleXDToken().catch(() => '');
  return token ? { 'X-D-Token': token } : {};
}
