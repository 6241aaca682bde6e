import { createListeners } from '@sellvane/platform/createListeners';

/** Tells the lists of bookings, which stay loaded behind other screens, that there may be a new one. */
export const bookingsChanged = createListeners();
