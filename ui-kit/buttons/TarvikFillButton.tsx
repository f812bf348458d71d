import { type ButtonColor, filledButtonStyles } from './buttonStyles';
import { TarvikBaseButton, type TarvikBaseButtonProps } from './TarvikBaseButton';

export interface ButtonVariantProps extends TarvikBaseButtonProps {
  color?: ButtonColor;
}

export function TarvikFillButton({ color = 'primary', ...props }: ButtonVariantProps) {
  return (
    <TarvikBaseButton choosenStyle={filledButtonStyles[color] ?? filledButtonStyles.primary} {...props} />
  );
}
