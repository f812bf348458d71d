export { CustomCallout } from './callouts/CustomCallout';
export { ListingListIcon } from './controls/ListingListIcon';
export { MapView } from './MapView';
export { listingMarkerColor } from './markerColors';
export { ListingMarker } from './markers/ListingMarker';
export { ListingMarkers } from './markers/ListingMarkers';
export { ProjectMarker } from './markers/ProjectMarker';
