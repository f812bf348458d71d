export { CustomCallout } from './callouts/CustomCallout';
export { ListingMarkers } from './markers/ListingMarkers';
export { ProjectMarker } from './markers/ProjectMarker';
