export { ListingCallout } from './callouts/ListingCallout';
export { ServiceCallout } from './callouts/ServiceCallout';
export { ListingMarkers } from './markers/ListingMarkers';
