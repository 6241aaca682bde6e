import type { ChangeKind, Trace } from '@sellvane/platform/requests/changes';
import { entriesWith } from '@sellvane/platform/requests/received';
import {
  ADD_EMPLOYEE_USER,
  DELETE_EMPLOYEE_USER,
  GET_EMPLOYEES,
  PERMISSION_GROUPS,
  SELLVANE_ACCOUNT_EMAIL_CHECK,
  UPDATE_EMPLOYEE_USER,
} from '#/core/addresses';
import { answerWith, bodyOfRefusal, change, listOf, read, send } from '#/core/client';

export interface Employee {
  id: number | string;
  /** The e-mail address. */
  employee: string;
  employee_name: string;
  role: string;
  group?: PermissionGroup['group_id'];
}

export interface PermissionGroup {
  group_id: number | string;
  group_name: string;
  group_name_no_prefix: string;
  ordering: number;
  permissions: { codename: string; title: string }[];
}

export type EmployeeChange = Partial<Pick<Employee, 'id'>> & Pick<Employee, 'role' | 'group' | 'employee'>;

export async function getEmployeeListApi(signal?: AbortSignal): Promise<Employee[]> {
  const employees = listOf(await read<Employee[]>(GET_EMPLOYEES, signal));
  return entriesWith(employees, 'id').map(({ id, group, employee = '', employee_name, role = '' }) => ({
    id,
    group,
    employee,
    employee_name: employee_name || employee,
    role,
  }));
}

export async function getPermissionGroupsApi(signal: AbortSignal): Promise<PermissionGroup[]> {
  const groups = listOf(await read<PermissionGroup[]>(PERMISSION_GROUPS, signal));
  return entriesWith(groups, 'group_id').map(
    ({ group_id, group_name = '', group_name_no_prefix = group_name, ordering = 0, permissions }) => ({
      group_id,
      group_name,
      group_name_no_prefix,
      ordering,
      permissions: entriesWith(permissions, 'codename', 'title'),
    }),
  );
}

/** What an employee is called, and may do. */
type Position = Pick<Employee, 'role' | 'group'>;

/** An employee is added, or changed, once the list shows them in the chosen position, and has not done so before. */
const positioning = (
  name: string,
  isMeant: (employee: Employee, thing: string) => boolean,
): ChangeKind<Position, Position & Trace, void> => ({
  name,
  look: async thing =>
    (await getEmployeeListApi())
      .filter(employee => isMeant(employee, thing))
      .map(({ id, role, group }) => ({ id: JSON.stringify([id, role, group]), role, group })),
  isAsChosen: (one, other) => one.role === other.role && one.group === other.group,
  mustBeNew: true,
});

/** Named by the address: nobody can be added twice. The back end writes addresses in its own way. */
export const addingUser = positioning(
  'add user',
  ({ employee }, address) => employee.toLowerCase() === address,
);

export const updatingUser = {
  ...positioning('update user', ({ id }, userId) => `${id}` === userId),
  isRepeatable: true,
};

export const deletingUser: ChangeKind<void, { id: string }, void> = {
  name: 'delete user',
  look: async userId =>
    (await getEmployeeListApi()).some(({ id }) => `${id}` === userId) ? [] : [{ id: userId }],
  isRepeatable: true,
};

export const addEmployeeApi = (employee: EmployeeChange) =>
  change(addingUser, positionOf(employee), () => save(ADD_EMPLOYEE_USER, employee), [
    employee.employee.toLowerCase(),
  ]);

export const updateEmployeeApi = (employee: EmployeeChange) =>
  change(updatingUser, positionOf(employee), () => save(UPDATE_EMPLOYEE_USER, employee), [`${employee.id}`]);

const positionOf = ({ role, group }: EmployeeChange): Position => ({ role, group });

async function save(path: string, employee: EmployeeChange) {
  answerWith(await send<{ success: boolean }>(path, { ...employee, active: 1 }), 'success');
}

export const deleteEmployeeApi = (id: Employee['id']) =>
  change(deletingUser, undefined, () => send(DELETE_EMPLOYEE_USER, { employee_to_delete: id }), [`${id}`]);

/** Whether the owner of an address may become an employee. Throws when the back end has not said. */
export async function checkSellvaneAccount(email: string, signal: AbortSignal) {
  try {
    const { found } = await read<{ found: boolean }>(SELLVANE_ACCOUNT_EMAIL_CHECK, signal, { email });
    return found === true;
  } catch (failure) {
    // A plain no holds, whatever its status.
    if (Object(bodyOfRefusal(failure)).found === false) return false;
    throw failure;
  }
}
