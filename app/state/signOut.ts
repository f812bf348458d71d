import { createAction } from '@reduxjs/toolkit';

/** Dispatched when the user signs out. All slices with user data then reset themselves. */
export const loggedOut = createAction('auth/loggedOut');
