/** Simulated event of the device or a service. The local server sends events on `GET /__control/events`. */
export type SimulatedEvent =
  | { type: 'push'; message: SimulatedPush; opened?: boolean }
  | { type: 'connection'; connected: boolean }
  | { type: 'link'; url: string }
  | { type: 'call'; state: 'offhook' | 'disconnected' }
  | { type: 'sms'; text: string }
  | { type: 'screenshot' }
  | { type: 'messenger'; unread: number }
  | { type: 'biometrics'; available: boolean; confirms: boolean };

interface SimulatedPush {
  data?: Record<string, string>;
  notification?: { title?: string; body?: string };
}

export interface RecordedCall {
  capability: string;
  call: string;
  args: unknown[];
  time: number;
}
