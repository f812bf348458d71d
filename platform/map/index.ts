export { isOnLand } from './isOnLand';
export { MapView } from './MapView';
export { Marker } from './Marker';
export { cameraFor, isSameRegion, noPadding, regionOf } from './region';
export { setupMap } from './settings';
export { Circle, Polygon, Polyline } from './shapes';
export type * from './types';
