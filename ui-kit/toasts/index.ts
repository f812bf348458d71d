export { hideErrorToast, hideInfoToast, hideToast } from './currentToast';
export { useToastObstacle } from './obstacles';
export { TarvikToast } from './TarvikToast';
export { TarvikToastProvider } from './TarvikToastProvider';
export { toast } from './toast';
export { toastConfig } from './toastConfig';
