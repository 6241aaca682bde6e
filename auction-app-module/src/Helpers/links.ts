import { isIOS } from '@sellvane/platform/device';
import { openAddress } from '@sellvane/platform/openAddress';

const WEB_ADDRESS =
  /^(https?:\/\/)?(([a-z\d]([a-z\d-]*[a-z\d])?\.)+[a-z]{2,}|(\d{1,3}\.){3}\d{1,3})(:\d+)?(\/[-a-z\d%_.~+]*)*(\?[;&a-z\d%_.~+=-]*)?(#[-a-z\d_]*)?$/i;

export const isValidUrl = (text: string) => WEB_ADDRESS.test(text);

/** @public */
export async function openFile(address: string) {
  if (isValidUrl(address)) await openAddress(address).catch(() => {});
}

/** @public */
export const openNumberInDialer = (number: string) => openAddress(`${isIOS ? 'tel://' : 'tel:'}${number}`);

/** @public */
export const openEmailClient = (address: string) => openAddress(`mailto:${address}`);

/** Hands an address to the system. A device that has nothing to open it with stays where it is. */
export const openOutside = (address: string) => void openAddress(address).catch(() => {});
