import { type ParamsOf, useRoutes } from '#/core/routes';
import { useShowToast } from '#/core/state/toastState';
import {
  addEmployeeApi,
  type PermissionGroup,
  refusalText,
  trackUserEvent,
  updateEmployeeApi,
  useEmployeeMutation,
} from '#/features/employees';

const ADDING = {
  request: addEmployeeApi,
  event: 'EVENT_NAME_ADD_USER_SUCCESS',
  done: 'user_emp_added',
} as const;

const EDITING = {
  request: updateEmployeeApi,
  event: 'EVENT_NAME_EDIT_USER_SUCCESS',
  done: 'changes_updated',
} as const;

/** Adds the employee, or updates one who has an id, and ends on the list of users. */
export function useSaveEmployee({ id, employee, role }: ParamsOf<'SelectUserPermission'>) {
  const routes = useRoutes();
  const showToast = useShowToast();
  const { request, event, done } = id === undefined ? ADDING : EDITING;

  const showUsers = () => routes.isInFront() && routes.answerOpener('UserProfiles');

  return useEmployeeMutation(
    ({ group_id }: PermissionGroup) =>
      request({ id, role: role.trim(), group: group_id, employee: employee.trim() }),
    {
      onSuccess: (_, { group_name }) => {
        trackUserEvent(event, group_name);
        showToast('success', done);
        showUsers();
      },
      onRefused: refusal => {
        const text = refusalText(refusal);
        showToast('error', text);
        if (text === 'user_no_longer_exists') showUsers();
      },
    },
  );
}
