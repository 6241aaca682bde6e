import { entriesWith } from '@sellvane/platform/requests/received';
import { byAnybody, newSince } from '@sellvane/platform/requests/sendOrFind';
import {
  ADD_EMPLOYEE_USER,
  DELETE_EMPLOYEE_USER,
  GET_EMPLOYEES,
  PERMISSION_GROUPS,
  SELLVANE_ACCOUNT_EMAIL_CHECK,
  UPDATE_EMPLOYEE_USER,
} from '#/core/addresses';
import { answerWith, confirmed, failureOf, listOf, read, send, sendOrFind } from '#/core/client';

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

export const addEmployeeApi = (change: EmployeeChange) => save(ADD_EMPLOYEE_USER, change);
export const updateEmployeeApi = (change: EmployeeChange) => save(UPDATE_EMPLOYEE_USER, change);

const save = (path: string, change: EmployeeChange) =>
  sendOrFind({
    // Nobody can be added twice. A change may be followed by another one of the same user.
    name: change.id === undefined ? `add ${change.employee}` : `update ${JSON.stringify(change)}`,
    send: async () => {
      const answer = await send<{ success: boolean }>(path, { ...change, active: 1 });
      if (!answerWith(answer).success) throw failureOf(answer);
    },
    search: newSince(async () =>
      (await getEmployeeListApi()).filter(
        ({ id, employee, role, group }) =>
          (change.id === undefined ? isSameAddress(employee, change.employee) : id === change.id) &&
          role === change.role &&
          group === change.group,
      ),
    ),
    resultOf: () => {},
  });

/** The back end writes addresses in its own way. */
const isSameAddress = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

export const deleteEmployeeApi = (id: Employee['id']) =>
  sendOrFind({
    name: `delete user ${id}`,
    send: async () => void confirmed(await send(DELETE_EMPLOYEE_USER, { employee_to_delete: id })),
    search: byAnybody(async () =>
      (await getEmployeeListApi()).some(employee => employee.id === id) ? [] : [id],
    ),
    resultOf: () => {},
  });

/** Whether the owner of an address may become an employee. Throws when the back end has not said. */
export async function checkSellvaneAccount(email: string, signal: AbortSignal) {
  const answer = await read<{ found: boolean }>(SELLVANE_ACCOUNT_EMAIL_CHECK, signal, { email });
  // A plain no holds, whatever its status.
  return answer.found !== false && confirmed(answer).found === true;
}
