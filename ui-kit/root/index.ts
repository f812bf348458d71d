export { KitRoot } from './KitRoot';
