import Bell from 'lucide-react-native/icons/bell';
import Info from 'lucide-react-native/icons/info';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import type { IconDrawing } from '../base';
import { colors } from '../theme';

export type ToastType = 'success' | 'info' | 'warning' | 'error';
export type ToastKind = 'tarvikSuccess' | 'tarvikQuestion' | 'tarvikWarning' | 'tarvikError';

interface KindLook {
  background: string;
  foreground: string;
  icon: IconDrawing;
}

export const kinds: Record<ToastKind, KindLook> = {
  tarvikSuccess: { background: colors.PRIMARY_01, foreground: colors.PRIMARY, icon: Bell },
  tarvikQuestion: { background: colors.BLUE_01, foreground: colors.BLUE, icon: Info },
  tarvikWarning: { background: colors.YELLOW_01, foreground: colors.YELLOW, icon: TriangleAlert },
  tarvikError: { background: colors.RED_01, foreground: colors.RED, icon: Bell },
};
