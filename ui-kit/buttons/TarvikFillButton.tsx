import { type ButtonColor, filledKinds } from './kinds';
import { TarvikBaseButton, type TarvikBaseButtonProps } from './TarvikBaseButton';

export interface ButtonVariantProps extends TarvikBaseButtonProps {
  color?: ButtonColor;
}

export function TarvikFillButton({ color = 'primary', ...props }: ButtonVariantProps) {
  return <TarvikBaseButton choosenStyle={filledKinds[color] ?? filledKinds.primary} {...props} />;
}
