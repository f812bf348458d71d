/** "offhook": a call is being dialed or is in progress. "disconnected": the call has ended. */
export type CallState = 'offhook' | 'disconnected';
