import { outlinedButtonStyles } from './buttonStyles';
import { TarvikBaseButton } from './TarvikBaseButton';
import type { ButtonVariantProps } from './TarvikFillButton';

export function TarvikLineButton({ color = 'primary', ...props }: ButtonVariantProps) {
  const buttonStyle = (color !== 'white' && outlinedButtonStyles[color]) || outlinedButtonStyles.primary;
  return <TarvikBaseButton choosenStyle={buttonStyle.normal} pressedStyle={buttonStyle.pressed} {...props} />;
}
