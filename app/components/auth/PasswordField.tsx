import Lock from 'lucide-react-native/icons/lock-keyhole';
import type { ComponentProps } from 'react';
import { strings } from '@/app/texts';
import { TarvikTextInput } from '@/ui-kit';
import { fieldStyle } from './fieldStyle';

export function PasswordField(props: ComponentProps<typeof TarvikTextInput>) {
  return (
    <TarvikTextInput
      title={strings('hint_password')}
      icon={Lock}
      secureTextEntry
      autoCapitalize="none"
      autoCorrect={false}
      spellCheck={false}
      autoComplete="new-password"
      background="gray"
      containerStyle={fieldStyle}
      {...props}
    />
  );
}
