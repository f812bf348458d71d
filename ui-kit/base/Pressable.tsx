import { isTapMeantForPreviousButton } from './accidentalTap';
import { PlainPressable, type PlainPressableProps } from './PlainPressable';

/**
 * `PlainPressable` that ignores the second tap of an accidental double tap, if the first tap opened another
 * screen or changed the button.
 */
export function Pressable({ onPress, ...props }: PlainPressableProps) {
  return (
    <PlainPressable
      {...props}
      onPress={
        onPress &&
        ((event) => {
          if (!isTapMeantForPreviousButton(event, props.accessibilityLabel)) onPress(event);
        })
      }
    />
  );
}
