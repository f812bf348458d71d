export type Permission = `android.permission.${string}`;

/** "blocked": the user can grant the permission only in the system settings. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable' | 'limited';

export interface Permissions {
  check(permission: Permission): Promise<PermissionStatus>;
  request(permission: Permission): Promise<PermissionStatus>;
  /** Returns the statuses in the same order as `list`. */
  requestMultiple(list: Permission[]): Promise<PermissionStatus[]>;
  /** Returns "limited" if the user has allowed access to selected photos only. */
  requestPhotoLibrary(): Promise<PermissionStatus>;
  openSettings(): void;
  /** Whether files are accessible without a storage permission, as in browsers and since Android 13. */
  storageNeedsNoPermission: boolean;
}
