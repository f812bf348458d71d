export interface MessengerUser {
  userId: string;
  phone?: string;
  name?: string;
  languageOverride?: string;
  customAttributes?: Record<string, string>;
}

/** The customer-support messenger. */
export interface Messenger {
  /** Once, before anything else. Without both keys the messenger stays off. */
  start(keys: { apiKey: string; appId: string }): void;
  setUserHash(hash: string): Promise<void>;
  login(user: MessengerUser): Promise<void>;
  updateUser(user: MessengerUser): Promise<void>;
  logout(): Promise<void>;
  open(): Promise<void>;
  getUnreadCount(): Promise<number>;
  /** Tells the count at once, then each change. */
  onUnreadCount(listener: (count: number) => void): () => void;
  sendPushToken(token: string): Promise<void>;
  handlePendingPush(): Promise<void>;
}
