export { isOnSaudiLand } from './isOnSaudiLand';
export { MapView } from './MapView';
export { Marker } from './Marker';
export { getCameraForRegion, getVisibleRegion, isSameRegion, noPadding } from './region';
export { setMapSettings } from './settings';
export { Circle, Polygon } from './shapes';
export type * from './types';
