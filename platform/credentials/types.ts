export interface Credentials {
  save(account: string, password: string): Promise<void>;
  read(account: string): Promise<string | null>;
  remove(account: string): Promise<void>;
  /** Whether the device has a biometric sensor with somebody enrolled. */
  hasBiometrics(): Promise<boolean>;
  confirmIdentity(message: string, cancel: string): Promise<boolean>;
}
