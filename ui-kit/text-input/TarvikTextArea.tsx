import { TarvikTextInput, type TarvikTextInputProps } from './TarvikTextInput';

export function TarvikTextArea({ numberOfLines = 7, ...props }: TarvikTextInputProps) {
  return <TarvikTextInput {...props} type="normal" multiline numberOfLines={numberOfLines} />;
}
