import { outlinedKinds } from './kinds';
import { TarvikBaseButton } from './TarvikBaseButton';
import type { ButtonVariantProps } from './TarvikFillButton';

export function TarvikLineButton({ color = 'primary', ...props }: ButtonVariantProps) {
  const kind = (color !== 'white' && outlinedKinds[color]) || outlinedKinds.primary;
  return <TarvikBaseButton choosenStyle={kind.normal} pressedStyle={kind.pressed} {...props} />;
}
