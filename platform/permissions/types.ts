export type Permission = `android.permission.${string}`;

/** "blocked": only the system's settings can still grant it. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable' | 'limited';

export interface Permissions {
  check(permission: Permission): Promise<PermissionStatus>;
  request(permission: Permission): Promise<PermissionStatus>;
  /** The answers in the order of the list. */
  requestMultiple(list: Permission[]): Promise<PermissionStatus[]>;
  requestPhotoLibrary(): Promise<boolean>;
  openSettings(): void;
  /** From Android 13 on, files are reached without a permission for the storage. */
  storageIsOpen: boolean;
}
