// Replaces the library's native views, which don't exist in unit tests, with plain views.
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';

interface Props {
  children?: ReactNode;
  [name: string]: unknown;
}

export const camera = { easeTo: jest.fn(), fitBounds: jest.fn() };

export function Camera({ ref, ...props }: Props & { ref?: Ref<typeof camera> }) {
  useImperativeHandle(ref, () => camera);
  return <View testID="map-camera" {...props} />;
}

const MapView = (props: Props) => <View testID="map" {...props} />;

// Throws if the marker's id changes, as the native library does.
function useFrozenId(id: unknown) {
  const [first] = useState(id);
  if (id && id !== first) throw new Error('`id` cannot be changed');
}

export function Marker(props: Props) {
  useFrozenId(props.id);
  return <View testID="map-marker" {...props} />;
}

export { MapView as Map };
export const GeoJSONSource = (props: Props) => <View testID="map-source" {...props} />;
export const Layer = () => null;
export const Images = () => null;
export const NativeUserLocation = () => <View testID="map-own-position" />;
