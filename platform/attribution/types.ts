interface AttributionEvent {
  token: string;
  revenue?: { amount: number; currency: string };
  transactionId?: string;
  callbackParameters?: [name: string, value: string][];
  partnerParameters?: [name: string, value: string][];
}

interface AttributionSettings {
  appToken: string;
  production: boolean;
  /** Called with the link from the ad that led to the install. Don't open the link: Adjust does that. */
  onDeferredLink?: (url: string) => void;
}

export interface Attribution {
  start(settings: AttributionSettings): void;
  track(event: AttributionEvent): void;
  openedUrl(url: string): void;
  setPushToken(token: string): void;
}
