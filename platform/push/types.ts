export interface PushMessage {
  data?: Record<string, string>;
  notification?: { title?: string; body?: string };
}

export interface Push {
  hasPermission(): Promise<boolean>;
  getToken(): Promise<string | null>;
  /** Reports messages that arrive while the app is in the foreground. */
  onMessage(listener: (message: PushMessage) => void): () => void;
  /** Reports the message when the user presses its notification while the app is in the background. */
  onOpened(listener: (message: PushMessage) => void): () => void;
  /** Returns the message whose notification started the app. Returns each message only once. */
  getInitialMessage(): Promise<PushMessage | null>;
}
