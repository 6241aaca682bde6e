import { useTexts } from '../Translations/useTexts';
import { SheetButtons } from './SheetButtons';
import type { SheetContentProps } from './SheetContentProps';
import { SheetQuestion } from './SheetQuestion';

export function LogoutBottomSheet({ logout, closeBottomSheet }: SheetContentProps & { logout?: () => void }) {
  const t = useTexts();
  const confirm = () => {
    closeBottomSheet();
    logout?.();
  };
  return (
    <>
      <SheetQuestion title={t('Are you sure you want to logout?')} />
      <SheetButtons confirmText={t('HomeScreen.logout')} onConfirm={confirm} onCancel={closeBottomSheet} />
    </>
  );
}
