import { deleteUser } from '../Api/session';
import { useAuctionMutation } from '../Requests/useAuctionMutation';
import { useTexts } from '../Translations/useTexts';
import { SheetButtons } from './SheetButtons';
import type { SheetContentProps } from './SheetContentProps';
import { SheetQuestion } from './SheetQuestion';

/** It stays open when the deletion fails. */
export function DeleteAccountBottomSheet({ closeBottomSheet }: SheetContentProps) {
  const t = useTexts();
  const [deleteAccount, { isLoading }] = useAuctionMutation(deleteUser, {
    onSuccess: () => closeBottomSheet(),
  });
  return (
    <>
      <SheetQuestion title={t('Common.sureText')} message={t('Common.sureMessage')} />
      <SheetButtons
        confirmText={t('Common.delete')}
        isBusy={isLoading}
        onConfirm={() => deleteAccount()}
        onCancel={closeBottomSheet}
      />
    </>
  );
}
