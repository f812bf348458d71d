/**
 * Accessibility props for a toggle button. Browsers call an active toggle button pressed, Android calls it
 * selected.
 */
export const getPressedStateProps = (isPressed = false) => ({
  accessibilityState: { selected: isPressed },
  'aria-pressed': isPressed,
});
