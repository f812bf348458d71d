export { ReorderFrame } from './ReorderFrame';
export { ReorderHandle } from './ReorderHandle';
