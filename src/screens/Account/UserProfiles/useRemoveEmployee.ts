import { EVENTS } from '#/core/analytics';
import { ExceptionContexts } from '#/core/reporting';
import {
  type DialogAction,
  setDialogLoading,
  setShowDialog,
  updateDialogState,
} from '#/core/state/dialogState';
import { useAppDispatch } from '#/core/state/hooks';
import { type TextKey, useFormatMessage } from '#/core/texts';
import { deleteEmployeeApi, type Employee, trackUserEvent, useEmployeeMutation } from '#/features/employees';

interface Leaver extends Pick<Employee, 'id'> {
  /** The name of the employee's group. */
  permission: string;
}

/** Asks whether an employee is to go, removes them, and says how that went. */
export function useRemoveEmployee() {
  const dispatch = useAppDispatch();
  const formatMessage = useFormatMessage();

  const close = () => void dispatch(setShowDialog(false));
  const showDialog = (title: TextKey, message: TextKey, dialogActions: DialogAction[]) =>
    dispatch(
      updateDialogState({
        showDialog: true,
        dialogLoading: false,
        dialogTitle: formatMessage(title),
        dialogMsg: formatMessage(message),
        dialogActions,
      }),
    );
  const button = (word: 'cancel' | 'confirm' | 'close', callback: () => void): DialogAction => ({
    label: formatMessage(word),
    testID: `delete-${word}-employee-btn`,
    buttonType: word === 'cancel' ? 'outline' : 'solid',
    callback,
  });

  const [remove] = useEmployeeMutation(
    ({ id }: Leaver) => {
      dispatch(setDialogLoading(true));
      return deleteEmployeeApi(id);
    },
    {
      onSuccess: (_, { permission }) => {
        trackUserEvent(
          EVENTS.EVENT_NAME_DELETE_USER_SUCCESS,
          ExceptionContexts.EVENT_NAME_DELETE_USER_SUCCESS_ERROR,
          permission.toLowerCase(),
        );
        showDialog('success', 'user_deleted', [button('close', close)]);
      },
      onFailure: close,
    },
  );

  return (leaver: Leaver) =>
    showDialog('confrim_delete_emp_title', 'confrim_delete_emp_desc', [
      button('cancel', close),
      button('confirm', () => void remove(leaver)),
    ]);
}
