import { dateLongOrdinal } from '#/core/format';
import { useFormatMessage } from '#/core/texts';
import { usePackageInfo } from '#/features/session';

/** When the package renews or, if it does not, when it ends. */
export function usePackageRenewDateText(writeDate = dateLongOrdinal) {
  const formatMessage = useFormatMessage();
  const { renews_at, expires_at } = usePackageInfo();
  const date = renews_at || expires_at;
  return { title: formatMessage(renews_at ? 'renews_on' : 'expires_on'), desc: date ? writeDate(date) : '' };
}
