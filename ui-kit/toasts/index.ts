export { hideErrorToast } from './layer';
export { TarvikToast } from './TarvikToast';
export { TarvikToastProvider } from './TarvikToastProvider';
export { toast } from './toast';
export { toastConfig } from './toastConfig';
