import type { Employee, PermissionGroup } from '#/features/employees';

/** What the figures and the table are made of. */
export interface Staff {
  isLoading: boolean;
  employees: Employee[];
  permissionGroups: PermissionGroup[];
}
