import { RequestError } from '@sellvane/platform/requests/RequestError';
import { showAlert } from '@sellvane/platform/showAlert';
import type { NetworkState } from './networkState';

const DELAY = 500;

let shown: Promise<void> | undefined;

/** Requests that fail together share one alert. */
export function showConnectionAlert(button: string) {
  shown ??= new Promise(resolve => setTimeout(resolve, DELAY))
    .then(() =>
      showAlert(
        'Connection error',
        'Looks like you are not connected to the internet. Please check your connection and try again',
        button,
      ),
    )
    .finally(() => {
      shown = undefined;
    });
  return shown;
}

export const isNetworkAvailable = ({ isConnected, type }: NetworkState) =>
  Boolean(isConnected) && type !== 'none' && type !== 'unknown';

export const offlineFailure = () => new RequestError('offline', 'Not connected to internet');
