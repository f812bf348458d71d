export { resetToMap } from '../navigation';
export { rescue } from '../rescue';
export * from './conversions';
export * from './links';
export * from './pages';
export * from './regions';
export { SaudiPolygon } from './saudiPolygon';
