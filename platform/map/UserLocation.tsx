import { NativeUserLocation } from '@maplibre/maplibre-react-native';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { permissions } from '@/platform/permissions';

/** The library looks at the permission once, when this is put on the map. */
export function UserLocation() {
  const [isAllowed, setIsAllowed] = useState(false);
  useEffect(() => {
    const look = async () =>
      setIsAllowed((await permissions.check('android.permission.ACCESS_FINE_LOCATION')) === 'granted');
    look();
    // Android's question lies over the app, and so do its settings.
    const returns = AppState.addEventListener('change', look);
    return () => returns.remove();
  }, []);
  return isAllowed ? <NativeUserLocation /> : null;
}
