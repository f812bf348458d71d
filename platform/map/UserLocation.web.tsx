import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Marker } from './Marker';
import type { LatLng } from './types';

// Returns the device's position if the user has allowed access. The map itself never asks for permission.
function useAllowedPosition() {
  const [position, setPosition] = useState<LatLng | null>(null);
  useEffect(() => {
    let watchId: number | undefined;
    let permission: PermissionStatus | undefined;
    let isUnmounted = false;
    const update = () => {
      if (permission?.state === 'granted') {
        watchId ??= navigator.geolocation.watchPosition(
          ({ coords: { latitude, longitude } }) => setPosition({ latitude, longitude }),
          () => setPosition(null),
        );
      }
    };
    navigator.permissions?.query({ name: 'geolocation' }).then(
      (status) => {
        if (!isUnmounted) {
          permission = status;
          permission.addEventListener('change', update);
          update();
        }
      },
      () => undefined,
    );
    return () => {
      isUnmounted = true;
      permission?.removeEventListener('change', update);
      if (watchId !== undefined) navigator.geolocation.clearWatch(watchId);
    };
  }, []);
  return position;
}

export function UserLocation() {
  const position = useAllowedPosition();
  return position ? (
    <Marker coordinate={position} anchor="center" zIndex={0}>
      <View style={styles.ring}>
        <View style={styles.dot} />
      </View>
    </Marker>
  ) : null;
}

const styles = StyleSheet.create({
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ffffff',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.35)',
  },
  dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: '#2f7de1' },
});
