import { type DialogAction, useActionDialog } from '#/core/state/dialogState';
import { translate } from '#/core/texts';
import { deleteEmployeeApi, type Employee, trackUserEvent, useEmployeeMutation } from '#/features/employees';

interface Leaver extends Pick<Employee, 'id'> {
  /** The name of the employee's group. */
  permission: string;
}

/** Asks whether an employee is to go, removes them, and says how that went. */
export function useRemoveEmployee() {
  const dialog = useActionDialog();

  const button = (word: 'cancel' | 'confirm' | 'close', callback: () => void): DialogAction => ({
    label: translate(word),
    testID: `delete-${word}-employee-btn`,
    buttonType: word === 'cancel' ? 'outline' : 'solid',
    callback,
  });

  const [remove] = useEmployeeMutation(
    ({ id }: Leaver) => {
      dialog.wait();
      return deleteEmployeeApi(id);
    },
    {
      onSuccess: (_, { permission }) => {
        trackUserEvent('EVENT_NAME_DELETE_USER_SUCCESS', permission.toLowerCase());
        dialog.show(translate('success'), translate('user_deleted'), [button('close', dialog.close)]);
      },
      onFailure: dialog.close,
    },
  );

  return (leaver: Leaver) =>
    dialog.show(translate('confrim_delete_emp_title'), translate('confrim_delete_emp_desc'), [
      button('cancel', dialog.close),
      button('confirm', () => void remove(leaver)),
    ]);
}
