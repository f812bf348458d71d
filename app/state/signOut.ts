import { createAction } from '@reduxjs/toolkit';

/** The user signed out: every slice that held something of theirs starts afresh. */
export const loggedOut = createAction('auth/loggedOut');
