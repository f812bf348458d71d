export { BaseMapView } from './BaseMapView';
export { MapMarker, type MarkerRecord } from './MapMarker';
