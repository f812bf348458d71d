export interface MessengerUser {
  userId: string;
  phone?: string;
  name?: string;
  languageOverride?: string;
  customAttributes?: Record<string, string>;
}

/** The customer-support messenger. */
export interface Messenger {
  /** Call this once, before any other method. The messenger stays off if a key is empty. */
  start(keys: { apiKey: string; appId: string }): void;
  setUserHash(hash: string): Promise<void>;
  login(user: MessengerUser): Promise<void>;
  updateUser(user: MessengerUser): Promise<void>;
  logout(): Promise<void>;
  open(): Promise<void>;
  getUnreadCount(): Promise<number>;
  /** Calls the listener with the current number of unread messages, and again on each change. */
  onUnreadCount(listener: (count: number) => void): () => void;
  sendPushToken(token: string): Promise<void>;
  handlePendingPush(): Promise<void>;
}
