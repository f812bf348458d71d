import Bell from 'lucide-react-native/icons/bell';
import Info from 'lucide-react-native/icons/info';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import type { IconComponent } from '../base';
import { colors } from '../theme';

export type ToastType = 'success' | 'info' | 'warning' | 'error';
export type ToastKind = 'tarvikSuccess' | 'tarvikQuestion' | 'tarvikWarning' | 'tarvikError';

interface ToastStyle {
  background: string;
  foreground: string;
  icon: IconComponent;
}

export const toastStyles: Record<ToastKind, ToastStyle> = {
  tarvikSuccess: { background: colors.PRIMARY_01, foreground: colors.PRIMARY, icon: Bell },
  tarvikQuestion: { background: colors.BLUE_01, foreground: colors.BLUE, icon: Info },
  tarvikWarning: { background: colors.YELLOW_01, foreground: colors.YELLOW, icon: TriangleAlert },
  tarvikError: { background: colors.RED_01, foreground: colors.RED, icon: Bell },
};
