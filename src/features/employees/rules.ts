import type { RequestError } from '@sellvane/platform/requests/RequestError';
import type { Employee, PermissionGroup } from './employeesApi';

export const ACCESS_KINDS = ['view', 'edit', 'manage'] as const;

/**
 * How many employees have each kind of access. A group counts for the first kind that its name holds; of several groups
 * of one kind, only the last.
 */
export function countAccess(
  employees: Pick<Employee, 'group'>[],
  groups: Pick<PermissionGroup, 'group_id' | 'group_name'>[],
) {
  const counts = { view: 0, edit: 0, manage: 0 };
  for (const { group_id, group_name } of groups) {
    const kind = ACCESS_KINDS.find(word => group_name.toLowerCase().includes(word));
    if (kind) counts[kind] = employees.filter(({ group }) => group === group_id).length;
  }
  return counts;
}

/** In its framework's words, in the user's language. */
const TOO_LONG = /Ensure this value has at most|على الأكثر/;

/** The text for a refused add or update. The back end's `errors` is a text, or a record of texts by field. */
export function refusalText({ body }: RequestError) {
  const { errors = '' } = Object(body) as { errors?: unknown };
  const text = JSON.stringify(errors);
  if (text.includes('role') && TOO_LONG.test(text)) return 'role_maximum_limit';
  return text.includes('Account is not active') ? 'user_no_longer_exists' : 'generic_error';
}
