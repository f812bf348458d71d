export { MyListings } from './MyListings';
export { useMyListings } from './useMyListings';
