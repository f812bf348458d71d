export { hideErrorToast, hideInfoToast, hideToast } from './layer';
export { useToastObstacle } from './obstacles';
export { TarvikToast } from './TarvikToast';
export { TarvikToastProvider } from './TarvikToastProvider';
export { toast } from './toast';
export { toastConfig } from './toastConfig';
