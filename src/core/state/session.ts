import { createAction } from '@reduxjs/toolkit';

/** The session has ended. Slices that hold a dealer's data go back to their initial state on it. */
export const loggedOut = createAction('session/loggedOut');

/** Another agency account was chosen. Slices that hold the former account's data go back to their initial state on it. */
export const accountSwitched = createAction('session/accountSwitched');
