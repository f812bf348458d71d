import { type ButtonVariantProps, TarvikFillButton } from './TarvikFillButton';
import { TarvikLineButton } from './TarvikLineButton';

interface TarvikButtonProps extends Omit<ButtonVariantProps, 'choosenStyle' | 'pressedStyle'> {
  type?: 'fill' | 'outline';
}

export function TarvikButton({ type, ...props }: TarvikButtonProps) {
  const Variant = type === 'outline' ? TarvikLineButton : TarvikFillButton;
  return <Variant {...props} />;
}
