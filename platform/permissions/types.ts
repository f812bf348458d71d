export type Permission = `android.permission.${string}`;

/** "blocked": only the system's settings can still grant it. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable' | 'limited';

export interface Permissions {
  check(permission: Permission): Promise<PermissionStatus>;
  request(permission: Permission): Promise<PermissionStatus>;
  /** The answers in the order of the list. */
  requestMultiple(list: Permission[]): Promise<PermissionStatus[]>;
  /** "limited": to the photos that the user has chosen. */
  requestPhotoLibrary(): Promise<PermissionStatus>;
  openSettings(): void;
  /** From Android 13 on, files are reached without a permission for the storage. */
  storageIsOpen: boolean;
}
