import type { ReactNode } from 'react';
import { Marker } from '@/platform/map';

interface MapMarkerProps {
  marker: { location: { lat: number; lng: number } };
  zIndex?: number;
  anchor?: 'bottom' | 'center';
  onPress?: () => void;
  accessibilityLabel?: string;
  children: ReactNode;
}

export function MapMarker({ marker, ...props }: MapMarkerProps) {
  const { lat, lng } = marker.location;
  return <Marker coordinate={{ latitude: lat, longitude: lng }} {...props} />;
}
