import { RequestError } from '@sellvane/platform/requests/RequestError';
import { showFailure, showToastMessage } from '../Helpers/showToastMessage';
import { translate } from '../Translations/translate';

/** The back office speaks for itself; the storage has no words for a dealer. */
export function showUploadFailure(failure: unknown) {
  if (failure instanceof RequestError) showFailure(failure);
  else showToastMessage(undefined, translate('BookCar.uploadImageError'));
}
