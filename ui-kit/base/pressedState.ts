/** For a button that stays down: browsers call it pressed, Android selected. */
export const pressedState = (isDown = false) => ({
  accessibilityState: { selected: isDown },
  'aria-pressed': isDown,
});
