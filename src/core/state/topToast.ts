import { translate, type TextKey } from '#/core/texts';
import { updateToastState, type ToastType } from './toastState';

/** The action that shows a text at the top of the screen: `dispatch(topToast('success', 'changes_updated'))`. */
export const topToast = (toastType: ToastType, text: TextKey) =>
  updateToastState({ showToast: true, toastType, toastMsg: translate(text) });
