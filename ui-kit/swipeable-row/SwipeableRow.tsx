import { type ReactNode, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BaseTarvikPressable, TarvikText } from '../base';
import { type ButtonColor, filledButtonStyles } from '../buttons/buttonStyles';
import { horizontalDragStyle } from '../motion';
import { colors } from '../theme';
import { useSwipeToOpen } from './useSwipeToOpen';

interface RowAction {
  label: string;
  color: ButtonColor;
  onPress: () => void;
  /**
   * If true, pressing the button also closes the row: the row slides back over its buttons. Set this if the
   * button opens another screen.
   */
  closesRow?: boolean;
}

interface SwipeableRowProps {
  /** Label of the button group for screen readers, such as the name of a person in a list. */
  name: string;
  actions: RowAction[];
  onPress?: () => void;
  /** The style of the row's content. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const BUTTON_WIDTH = 72;

/**
 * Row that users swipe aside to show buttons. With a keyboard, focusing a button opens the row. Android's
 * screen reader offers the buttons as actions of the row.
 */
export function SwipeableRow({ name, actions, onPress, style, children }: SwipeableRowProps) {
  const { isOpen, open, wasDragged, panHandlers, translateX } = useSwipeToOpen(actions.length * BUTTON_WIDTH);
  const openedByFocus = useRef(false);

  function runAction({ closesRow, onPress: onPressAction }: RowAction) {
    if (closesRow) open(false);
    onPressAction();
  }
  function openOnFocus() {
    if (isOpen) return;
    openedByFocus.current = true;
    open();
  }
  function closeOnBlur() {
    if (openedByFocus.current) open(false);
    openedByFocus.current = false;
  }

  return (
    <View {...panHandlers} style={[styles.frame, horizontalDragStyle]}>
      <Animated.View style={[styles.row, { transform: [{ translateX }] }]}>
        <BaseTarvikPressable
          rippleColor={colors.PRIMARY_01}
          rippleForeground={false}
          accessibilityActions={actions.map(({ label }) => ({ name: label, label }))}
          onAccessibilityAction={({ nativeEvent }) => {
            const action = actions.find(({ label }) => label === nativeEvent.actionName);
            if (action) runAction(action);
          }}
          onPress={() => {
            if (wasDragged()) return;
            if (isOpen) open(false);
            else onPress?.();
          }}
          style={style}
        >
          {children}
        </BaseTarvikPressable>
      </Animated.View>
      <View
        role="group"
        aria-label={name}
        importantForAccessibility={isOpen ? 'auto' : 'no-hide-descendants'}
        style={styles.actions}
      >
        {actions.map((action) => (
          <BaseTarvikPressable
            key={action.label}
            onFocus={openOnFocus}
            onBlur={closeOnBlur}
            onPress={() => runAction(action)}
            containerStyle={{
              width: BUTTON_WIDTH,
              backgroundColor: filledButtonStyles[action.color].backgroundColor,
            }}
            style={styles.button}
          >
            <TarvikText type="body-3" color={filledButtonStyles[action.color].color} numberOfLines={1}>
              {action.label}
            </TarvikText>
          </BaseTarvikPressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Prevents the mouse from selecting text during a drag.
  frame: { overflow: 'hidden', userSelect: 'none' },
  row: { backgroundColor: colors.WHITE, zIndex: 1 },
  actions: { bottom: 0, end: 0, flexDirection: 'row', position: 'absolute', top: 0 },
  button: { alignItems: 'center', flex: 1, justifyContent: 'center' },
});
