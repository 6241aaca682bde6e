import { isAndroid, isIOS } from '@sellvane/platform/device';
import { openAddress } from '@sellvane/platform/openAddress';
import { ExceptionContexts, reportAs } from '#/core/reporting';
import { APP_IDENTIFIER, APP_STORE_HOST, APPLE_STORE_ID } from '#/core/settings';
import { useActionDialog } from '#/core/state/dialogState';
import { useAppStore } from '#/core/state/hooks';
import { translate } from '#/core/texts';
import { changeRatingRecord } from './ratingRecords';
import { afterAnswer, afterCheck, isPromptDue } from './ratingRules';

/** Asks those who use the app regularly to rate it in the store: at every fifth check, or at once with `force`. */
export function useInAppRating() {
  const dialog = useActionDialog();
  const store = useAppStore();

  /** There is one dialog: the prompt must not take the place of what a purchase has to tell, or is about to. */
  const dialogIsFree = () =>
    new Promise<void>(resolve => {
      const check = () => {
        const { dialogState, opsDialogState } = store.getState();
        if (dialogState.showDialog || opsDialogState.opsDialogPayload) return;
        stop();
        resolve();
      };
      const stop = store.subscribe(check);
      check();
    });

  const answer = () => {
    changeRatingRecord(record => afterAnswer(record, new Date())).catch(
      reportAs(ExceptionContexts.POPUP_SHOWN_RATING_EXCEPTION),
    );
    dialog.close();
  };

  const inAppRating = async (force: boolean) => {
    const record = await changeRatingRecord(before => afterCheck(before, new Date()));
    if (!isPromptDue(record, force)) return;
    await dialogIsFree();
    if (!store.getState().authState.isLoggedIn) return;
    dialog.show(translate('rating_dialog_title'), translate('rating_dialog_msg'), [
      {
        label: translate('rating_dialog_not_now'),
        testID: 'rating-dialog-not-now-btn',
        buttonType: 'outline',
        callback: answer,
      },
      {
        label: translate('rating_dialog_now'),
        testID: 'rating-dialog-rate-btn',
        buttonType: 'solid',
        callback: () => {
          answer();
          openStorePage();
        },
      },
    ]);
  };

  return { inAppRating };
}

function openStorePage() {
  if (isAndroid) {
    openAddress(`market://details?id=${APP_IDENTIFIER}`).catch(
      reportAs(ExceptionContexts.PLAY_STORE_RATING_URL_EXCEPTION),
    );
  } else if (isIOS) {
    openAddress(`itms-apps://${APP_STORE_HOST}/app/apple-store/${APPLE_STORE_ID}`).catch(
      reportAs(ExceptionContexts.APPLE_RATING_URL_EXCEPTION),
    );
  }
}
