import { type ReactNode, type RefObject, useEffect, useRef } from 'react';
import { type StyleProp, type TextInput, View, type ViewStyle } from 'react-native';
import type { FieldRegistry } from './fieldRegistry';

interface FieldAnchorProps {
  registry: FieldRegistry;
  name: string;
  /** The text input that gets the focus, if the field has one. */
  input?: RefObject<TextInput | null>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Registers a form field, so that the form can scroll to the field and focus it. */
export function FieldAnchor({ registry, name, input, style, children }: FieldAnchorProps) {
  const view = useRef<View>(null);
  useEffect(() => {
    if (view.current) return registry.register(name, { view: view.current, input });
  }, [registry, name, input]);
  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}
