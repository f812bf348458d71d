/** "offhook": a call is being dialled or goes on. "disconnected": it has ended. */
export type CallState = 'offhook' | 'disconnected';
