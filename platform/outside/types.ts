/** What the local server sends on GET /__control/events, one JSON object in each "data:" line. */
export type OutsideEvent =
  | { type: 'push'; message: OutsidePush; opened?: boolean }
  | { type: 'connection'; connected: boolean }
  | { type: 'link'; url: string }
  | { type: 'call'; state: 'offhook' | 'disconnected' }
  | { type: 'sms'; text: string }
  | { type: 'screenshot' }
  | { type: 'messenger'; unread: number }
  | { type: 'biometrics'; available: boolean; confirms: boolean };

export interface OutsidePush {
  data?: Record<string, string>;
  notification?: { title?: string; body?: string };
}

export interface OutsideCall {
  capability: string;
  call: string;
  args: unknown[];
  time: number;
}
