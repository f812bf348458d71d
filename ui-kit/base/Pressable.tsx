import type { Ref } from 'react';
import { Pressable as PlatformPressable, type PressableProps, type View } from 'react-native';
import { isStrayTap } from './strayTap';

/** The platform's, for which two quick taps on what changes the page are one. */
export function Pressable({ onPress, ...props }: PressableProps & { ref?: Ref<View> }) {
  return (
    <PlatformPressable
      {...props}
      onPress={
        onPress &&
        ((event) => {
          if (!isStrayTap(event, props.accessibilityLabel)) onPress(event);
        })
      }
    />
  );
}
