export interface Credentials {
  save(account: string, password: string): Promise<void>;
  read(account: string): Promise<string | null>;
  remove(account: string): Promise<void>;
  /** Whether the device has a biometric sensor and the user has set it up. */
  hasBiometrics(): Promise<boolean>;
  confirmIdentity(message: string, cancelLabel: string): Promise<boolean>;
}
