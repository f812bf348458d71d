import { NativeUserLocation } from '@maplibre/maplibre-react-native';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { permissions } from '@/platform/permissions';

/**
 * Shows the user's position on the map. Mounts the library's view only after the user has granted the
 * permission, because the view doesn't check the permission again later.
 */
export function UserLocation() {
  const [isAllowed, setIsAllowed] = useState(false);
  useEffect(() => {
    const checkPermission = async () =>
      setIsAllowed((await permissions.check('android.permission.ACCESS_FINE_LOCATION')) === 'granted');
    checkPermission();
    // Check again when the user returns from Android's permission dialog or settings.
    const subscription = AppState.addEventListener('change', checkPermission);
    return () => subscription.remove();
  }, []);
  return isAllowed ? <NativeUserLocation /> : null;
}
