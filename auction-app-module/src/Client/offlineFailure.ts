import { RequestError } from '@sellvane/platform/requests/RequestError';

export const offlineFailure = () => new RequestError('offline', 'Not connected to internet');
