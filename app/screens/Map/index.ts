export { CustomCallout } from './callouts/CustomCallout';
export { ListingListIcon } from './controls/ListingListIcon';
export { MapView } from './MapView';
export { ListingMarkers } from './markers/ListingMarkers';
export { ProjectMarker } from './markers/ProjectMarker';
