import { reloadAppAsync } from 'expo';

export function restartApp() {
  reloadAppAsync();
}
