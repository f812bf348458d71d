import { PlainPressable, type PlainPressableProps } from './PlainPressable';
import { isStrayTap } from './strayTap';

/** A plain one, for which two quick taps on what changes the page are one. */
export function Pressable({ onPress, ...props }: PlainPressableProps) {
  return (
    <PlainPressable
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
