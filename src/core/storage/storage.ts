import { openStore } from './openStore';

/** Everything that the dealer side keeps beyond a run of the app. */
export const storage = openStore('dealer-app-local-keys');
