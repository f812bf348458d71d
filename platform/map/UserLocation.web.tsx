import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Marker } from './Marker';
import type { LatLng } from './types';

// The device's position, once the user has allowed it: the map itself never asks.
function useAllowedPosition() {
  const [position, setPosition] = useState<LatLng | null>(null);
  useEffect(() => {
    let watch: number | undefined;
    let permission: PermissionStatus | undefined;
    let isGone = false;
    const update = () => {
      if (permission?.state === 'granted') {
        watch ??= navigator.geolocation.watchPosition(
          ({ coords: { latitude, longitude } }) => setPosition({ latitude, longitude }),
          () => setPosition(null),
        );
      }
    };
    navigator.permissions?.query({ name: 'geolocation' }).then(
      (status) => {
        if (!isGone) {
          permission = status;
          permission.addEventListener('change', update);
          update();
        }
      },
      () => undefined,
    );
    return () => {
      isGone = true;
      permission?.removeEventListener('change', update);
      if (watch !== undefined) navigator.geolocation.clearWatch(watch);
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
