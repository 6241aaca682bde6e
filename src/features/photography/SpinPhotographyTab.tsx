import { SpinPhotographyCameraIcon } from '#/components/icons/SpinPhotographyCameraIcon';
import { PageEntry } from '#/components/PageEntry';
import { trackAccountEvent } from '#/core/analytics';
import { ExceptionContexts } from '#/core/reporting';
import { useAppDispatch } from '#/core/state/hooks';
import { useShowToast } from '#/core/state/toastState';
import { checkPermission } from '#/core/utilities';
import { useOpenCreditsPage } from '#/features/credits/useOpenCreditsPage';
import { PermissionCodename, useAllPermissions } from '#/features/session';
import { setSpinPhotographyLoading } from './spinPhotographyState';

export function SpinPhotographyTab() {
  const dispatch = useAppDispatch();
  const showToast = useShowToast();
  const openPage = useOpenCreditsPage();
  const mayBook = checkPermission(useAllPermissions(), PermissionCodename.APPLY_VAS);

  const open = () => {
    if (!mayBook) {
      showToast('warning', 'not_allowed_desc');
      return;
    }
    trackAccountEvent(
      'SPIN_PHOTOGRAPHY_SERVICE_OPEN',
      {},
      ExceptionContexts.EVENT_NAME_SPIN_PHOTOGRAPHY_ERROR,
    );
    dispatch(setSpinPhotographyLoading(true));
    openPage('SpinPhotography');
  };

  return (
    <PageEntry
      testID="spin-photograpphy-nav"
      title="account_screen.spin_photography.nav_item_title"
      picture={<SpinPhotographyCameraIcon />}
      button={{ text: 'book', testID: 'spin-photography-book-btn' }}
      onPress={open}
    />
  );
}
