import { deviceOS } from '@sellvane/platform/device';

export const USER_AGENT = `dealer-app-${deviceOS}`;
