/*
 * Returns a function that opens a question about one employee; confirming it puts the dialog into
 * its waiting state and sends the removal. The outcome comes back through the mutation's
 * callbacks, which use the same dialog.
 */
import { inReadingOrder } from '@sellvane/platform/mirror/directed';
import { type DialogAction, useActionDialog } from '#/core/state/dialogState';
import { translate } from '#/core/texts';
import { type Employee, trackUserEvent, useDeleteEmployeeMutation } from '#/features/employees';

interface Leaver extends Pick<Employee, 'id' | 'employee_name'> {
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

  // The whole leaver is passed as the mutation's variables, so the success handler reads the
  // permission of the employee it removed, not of one asked about since. A failure just closes the
  // dialog here.
  const [remove] = useDeleteEmployeeMutation<Leaver>({
    onSuccess: (_, { permission }) => {
      trackUserEvent('EVENT_NAME_DELETE_USER_SUCCESS', permission.toLowerCase());
      dialog.show(translate('success'), translate('user_deleted'), [button('close', dialog.close)]);
    },
    onFailure: dialog.close,
  });

  return (leaver: Leaver) => {
    const question = inReadingOrder(`${leaver.employee_name}\n${translate('confrim_delete_emp_desc')}`);
    const confirm = () => {
      dialog.wait();
      void remove(leaver);
    };
    dialog.show(translate('confrim_delete_emp_title'), question, [
      button('cancel', dialog.close),
      button('confirm', confirm),
    ]);
  };
}
