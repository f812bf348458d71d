// The library's native half does not exist in unit tests: its views are plain ones that keep their props.
import { type ReactNode, type Ref, useImperativeHandle } from 'react';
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

export { MapView as Map };
export const Marker = (props: Props) => <View testID="map-marker" {...props} />;
export const GeoJSONSource = (props: Props) => <View testID="map-source" {...props} />;
export const Layer = () => null;
export const Images = () => null;
export const NativeUserLocation = () => <View testID="map-own-position" />;
