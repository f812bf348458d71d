import { type ReactNode, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BaseTarvikPressable, TarvikText } from '../base';
import { type ButtonColor, filledKinds } from '../buttons/kinds';
import { draggedSideways } from '../motion';
import { colors } from '../theme';
import { useSwipeToOpen } from './useSwipeToOpen';

interface RowAction {
  label: string;
  color: ButtonColor;
  onPress: () => void;
  /** Leads away, so that the row is closed when the user is back. */
  closesRow?: boolean;
}

interface SwipeableRowProps {
  /** Whom or what the buttons are about, for a screen reader. */
  name: string;
  actions: RowAction[];
  onPress?: () => void;
  /** The style of the row's content. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const BUTTON = 72;

/**
 * A row over buttons that a finger or a mouse uncovers. The keyboard uncovers them by going there,
 * and Android's screen reader offers them as actions of the row.
 */
export function SwipeableRow({ name, actions, onPress, style, children }: SwipeableRowProps) {
  const { isOpen, open, wasDragged, panHandlers, translateX } = useSwipeToOpen(actions.length * BUTTON);
  const openedByFocus = useRef(false);

  function run({ closesRow, onPress: act }: RowAction) {
    if (closesRow) open(false);
    act();
  }
  function enter() {
    if (isOpen) return;
    openedByFocus.current = true;
    open();
  }
  function leave() {
    if (openedByFocus.current) open(false);
    openedByFocus.current = false;
  }

  return (
    <View {...panHandlers} style={[styles.frame, draggedSideways]}>
      <Animated.View style={[styles.row, { transform: [{ translateX }] }]}>
        <BaseTarvikPressable
          rippleColor={colors.PRIMARY_01}
          rippleForeground={false}
          accessibilityActions={actions.map(({ label }) => ({ name: label, label }))}
          onAccessibilityAction={({ nativeEvent }) => {
            const action = actions.find(({ label }) => label === nativeEvent.actionName);
            if (action) run(action);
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
            onFocus={enter}
            onBlur={leave}
            onPress={() => run(action)}
            containerStyle={{ width: BUTTON, backgroundColor: filledKinds[action.color].backgroundColor }}
            style={styles.button}
          >
            <TarvikText type="body-3" color={filledKinds[action.color].color} numberOfLines={1}>
              {action.label}
            </TarvikText>
          </BaseTarvikPressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // A mouse would mark the text that it drags.
  frame: { overflow: 'hidden', userSelect: 'none' },
  row: { backgroundColor: colors.WHITE, zIndex: 1 },
  actions: { bottom: 0, end: 0, flexDirection: 'row', position: 'absolute', top: 0 },
  button: { alignItems: 'center', flex: 1, justifyContent: 'center' },
});
