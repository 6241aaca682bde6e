import { deleteUser } from '../Api/session';
import { useAuctionMutation } from '../Requests/useAuctionMutation';
import { translate } from '../Translations/translate';
import { SheetButtons } from './SheetButtons';
import type { SheetContentProps } from './SheetContentProps';
import { SheetQuestion } from './SheetQuestion';

/** It stays open when the deletion fails. */
export function DeleteAccountBottomSheet({ closeBottomSheet }: SheetContentProps) {
  const [deleteAccount, { isLoading }] = useAuctionMutation(deleteUser, {
    onSuccess: () => closeBottomSheet(),
  });
  return (
    <>
      <SheetQuestion title={translate('Common.sureText')} message={translate('Common.sureMessage')} />
      <SheetButtons
        confirmText={translate('Common.delete')}
        isBusy={isLoading}
        onConfirm={() => deleteAccount()}
        onCancel={closeBottomSheet}
      />
    </>
  );
}
