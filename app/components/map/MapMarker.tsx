import type { ReactNode } from 'react';
import { Marker } from '@/platform/map';

interface MarkerRecord {
  id: number | string;
  location: { lat: number; lng: number };
}

interface MapMarkerProps {
  marker: MarkerRecord;
  id?: number | string;
  zIndex?: number;
  anchor?: 'bottom' | 'center';
  onPress?: () => void;
  accessibilityLabel?: string;
  children: ReactNode;
}

export function MapMarker({ marker, id = marker.id, zIndex = 1, ...props }: MapMarkerProps) {
  const { lat, lng } = marker.location;
  return <Marker id={id} coordinate={{ latitude: lat, longitude: lng }} zIndex={zIndex} {...props} />;
}
