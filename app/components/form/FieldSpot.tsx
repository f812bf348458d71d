import { type ReactNode, type RefObject, useEffect, useRef } from 'react';
import { type StyleProp, type TextInput, View, type ViewStyle } from 'react-native';
import type { FieldSpots } from './fieldSpots';

interface FieldSpotProps {
  spots: FieldSpots;
  name: string;
  /** For a field that is typed in: the input that takes the focus. */
  input?: RefObject<TextInput | null>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Where a field stands, to be shown when something is wrong with it. */
export function FieldSpot({ spots, name, input, style, children }: FieldSpotProps) {
  const view = useRef<View>(null);
  useEffect(() => {
    if (view.current) return spots.set(name, { view: view.current, input });
  }, [spots, name, input]);
  return (
    <View ref={view} tabIndex={-1} style={style}>
      {children}
    </View>
  );
}
