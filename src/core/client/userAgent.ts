import { deviceOS } from '#/core/device';

export const USER_AGENT = `dealer-app-${deviceOS}`;
