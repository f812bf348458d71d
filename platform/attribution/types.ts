export interface AttributionEvent {
  token: string;
  revenue?: { amount: number; currency: string };
  transactionId?: string;
  /** Names and texts, in the order in which they are added. */
  callbackParameters?: [name: string, value: string][];
  partnerParameters?: [name: string, value: string][];
}

export interface AttributionSettings {
  appToken: string;
  production: boolean;
  /** The link of the advertisement that led to the install; the service opens it itself. */
  onDeferredLink?: (url: string) => void;
}

export interface Attribution {
  start(settings: AttributionSettings): void;
  track(event: AttributionEvent): void;
  openedUrl(url: string): void;
  setPushToken(token: string): void;
}
