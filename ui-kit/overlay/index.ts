export { Backdrop } from './Backdrop';
export { Overlay } from './Overlay';
