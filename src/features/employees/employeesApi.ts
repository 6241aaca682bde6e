import { entriesWith } from '@sellvane/platform/requests/received';
import { kindOf } from '@sellvane/platform/requests/RequestError';
import {
  ADD_EMPLOYEE_USER,
  DELETE_EMPLOYEE_USER,
  GET_EMPLOYEES,
  PERMISSION_GROUPS,
  SELLVANE_ACCOUNT_EMAIL_CHECK,
  UPDATE_EMPLOYEE_USER,
} from '#/core/addresses';
import { answerWith, listOf, read, send, sendOrFind } from '#/core/client';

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

/** Whether the list of employees shows one like this. */
const isListed = async (isMeant: (employee: Employee) => boolean) =>
  (await getEmployeeListApi()).some(isMeant);

const hasSamePosition = (one: EmployeeChange, other: EmployeeChange) =>
  one.role === other.role && one.group === other.group;

export const addEmployeeApi = (added: EmployeeChange) =>
  sendOrFind(
    () => save(ADD_EMPLOYEE_USER, added),
    () =>
      isListed(
        // The back end writes addresses in its own way.
        each => each.employee.toLowerCase() === added.employee.toLowerCase() && hasSamePosition(each, added),
      ),
  );

export const updateEmployeeApi = (changed: EmployeeChange) =>
  sendOrFind(
    () => save(UPDATE_EMPLOYEE_USER, changed),
    () => isListed(each => `${each.id}` === `${changed.id}` && hasSamePosition(each, changed)),
  );

async function save(path: string, employee: EmployeeChange) {
  answerWith(await send<{ success: boolean }>(path, { ...employee, active: 1 }), 'success');
}

export const deleteEmployeeApi = (id: Employee['id']) =>
  sendOrFind(
    () => send(DELETE_EMPLOYEE_USER, { employee_to_delete: id }),
    async () => !(await isListed(each => `${each.id}` === `${id}`)),
  );

/** Whether the owner of an address may become an employee. Throws when the back end has not said. */
export async function checkSellvaneAccount(email: string, signal: AbortSignal) {
  try {
    const { found } = await read<{ found: boolean }>(SELLVANE_ACCOUNT_EMAIL_CHECK, signal, { email });
    return found === true;
  } catch (failure) {
    if (kindOf(failure) === 'refused') return false;
    throw failure;
  }
}
