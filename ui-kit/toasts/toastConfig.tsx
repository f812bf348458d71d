import type { ReactElement } from 'react';
import { size } from '../theme';
import type { ToastKind, ToastType } from './kinds';
import { TarvikToast } from './TarvikToast';

interface ToastContent {
  text?: string;
  onPress?: () => void;
}

const draw = (type: ToastKind, { text = '', onPress }: ToastContent) => (
  <TarvikToast type={type} title={text} onPress={onPress} numberOfLines={4} containerStyle={size.w90} />
);

export const toastConfig: Record<ToastType, (toast: ToastContent) => ReactElement> = {
  success: (toast) => draw('tarvikSuccess', toast),
  info: (toast) => draw('tarvikQuestion', toast),
  warning: (toast) => draw('tarvikWarning', toast),
  error: (toast) => draw('tarvikError', toast),
};
