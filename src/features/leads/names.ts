import { capitalizeStringFormat, shortTitle } from '#/core/format';
import type { FormatMessage } from '#/core/texts';

const isGiven = (name?: string) => name && name.toLowerCase() !== 'unknown';

/** What there is of an enquirer's name. */
export const prepareLeadsName = (
  firstName: string | undefined,
  lastName: string | undefined,
  formatMessage: FormatMessage,
) => [firstName, lastName].filter(isGiven).join(' ') || formatMessage('unknown_user');

/** A name as it fits between the buttons of a header. */
export const headerTitleOf = (name: string) => capitalizeStringFormat(shortTitle(name));
