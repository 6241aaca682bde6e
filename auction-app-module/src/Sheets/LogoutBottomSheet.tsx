import { translate } from '../Translations/translate';
import { SheetButtons } from './SheetButtons';
import type { SheetContentProps } from './SheetContentProps';
import { SheetQuestion } from './SheetQuestion';

export function LogoutBottomSheet({ logout, closeBottomSheet }: SheetContentProps & { logout?: () => void }) {
  const confirm = () => {
    closeBottomSheet();
    logout?.();
  };
  return (
    <>
      <SheetQuestion title={translate('Are you sure you want to logout?')} />
      <SheetButtons
        confirmText={translate('HomeScreen.logout')}
        onConfirm={confirm}
        onCancel={closeBottomSheet}
      />
    </>
  );
}
