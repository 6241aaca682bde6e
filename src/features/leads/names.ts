import { capitalizeStringFormat } from '#/core/format';
import type { FormatMessage } from '#/core/texts';

const isGiven = (name?: string) => name && name.toLowerCase() !== 'unknown';

/** What there is of an enquirer's name. */
export const prepareLeadsName = (
  firstName: string | undefined,
  lastName: string | undefined,
  formatMessage: FormatMessage,
) => [firstName, lastName].filter(isGiven).join(' ') || formatMessage('unknown_user');

const TITLE_LENGTH = 15;

/** A name as it fits between the buttons of a header. */
export const headerTitleOf = (name: string) =>
  capitalizeStringFormat(name.length > TITLE_LENGTH ? `${name.slice(0, TITLE_LENGTH)}...` : name);
