export * from './conversions';
export * from './links';
export * from './pages';
export * from './readJson';
export * from './regions';
