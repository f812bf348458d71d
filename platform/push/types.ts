export interface PushMessage {
  data?: Record<string, string>;
  notification?: { title?: string; body?: string };
}

export interface Push {
  hasPermission(): Promise<boolean>;
  getToken(): Promise<string | null>;
  /** A message that arrives while the app is in the foreground. */
  onMessage(listener: (message: PushMessage) => void): () => void;
  /** A message whose notification the user pressed while the app was in the background. */
  onOpened(listener: (message: PushMessage) => void): () => void;
  /** The message that started the app. */
  getInitialMessage(): Promise<PushMessage | null>;
}
