export { checkForUpdate } from './checkForUpdate';
export * from './operations';
export { type MapBanner, useConfigurations } from './useConfigurations';
