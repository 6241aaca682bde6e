import { createListeners } from '@sellvane/platform/createListeners';
import type { Negotiation } from '../../Records/Negotiation';

/** Tells the list of negotiations, which stays loaded behind other screens, how one of them stands by now. */
export const negotiationSeen = createListeners<[negotiation: Negotiation]>();
