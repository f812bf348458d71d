export { BaseMapView } from './BaseMapView';
export { CenteredMarker } from './CenteredMarker';
export { ExpandingButton } from './ExpandingButton';
export { MapButton } from './MapButton';
export { MapIcon } from './MapIcon';
export { MapMarker } from './MapMarker';
export { MyLocationIcon } from './MyLocationIcon';
export { SatelliteIcon } from './SatelliteIcon';
