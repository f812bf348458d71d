import type { ReactElement } from 'react';
import { size } from '../theme';
import { TarvikToast } from './TarvikToast';
import type { ToastKind, ToastType } from './toastStyles';

interface ToastContent {
  text?: string;
  onPress?: () => void;
}

const renderToast = (type: ToastKind, { text = '', onPress }: ToastContent) => (
  <TarvikToast type={type} title={text} onPress={onPress} numberOfLines={4} containerStyle={size.w90} />
);

export const toastConfig: Record<ToastType, (toast: ToastContent) => ReactElement> = {
  success: (toast) => renderToast('tarvikSuccess', toast),
  info: (toast) => renderToast('tarvikQuestion', toast),
  warning: (toast) => renderToast('tarvikWarning', toast),
  error: (toast) => renderToast('tarvikError', toast),
};
