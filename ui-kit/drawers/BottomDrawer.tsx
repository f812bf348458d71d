import { type ReactNode, useRef } from 'react';
import {
  Animated,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { AboveKeyboard } from '../frames/AboveKeyboard';
import { useSlideIn } from '../motion';
import { Backdrop, Overlay } from '../overlay';
import { colors, radius } from '../theme';
import { DrawerTitle } from './DrawerTitle';

const insets = initialWindowMetrics?.insets;

export interface BottomDrawerProps {
  visible: boolean;
  /** Asked by every wish to close; the owner hides the drawer. */
  onDismiss?: () => void;
  /** Asked by the back key, where that means something else. */
  onBack?: () => void;
  /** A drawer without a title has neither a hide nor a confirm button. */
  title?: string;
  hideBackButton?: boolean;
  /** Names a drawer that has no title of its own. */
  accessibilityLabel?: string;
  confirmText?: string;
  /** There is nothing to confirm yet. */
  confirmLoading?: boolean;
  onConfirm?: () => void;
  children?: ReactNode;
  /** Laid over the backdrop. */
  containerStyle?: StyleProp<ViewStyle>;
  sheetContainerStyle?: StyleProp<ViewStyle>;
  scrollViewProps?: ScrollViewProps;
  testID?: string;
  forceRtlStorybook?: boolean;
}

/** Hidden, it draws nothing: whatever its children remembered is gone. */
export function BottomDrawer({ visible, ...drawer }: BottomDrawerProps) {
  return visible ? <OpenDrawer {...drawer} /> : null;
}

function OpenDrawer({
  onDismiss,
  onBack = onDismiss,
  title,
  accessibilityLabel = title,
  hideBackButton,
  confirmText,
  confirmLoading,
  onConfirm,
  children,
  containerStyle,
  sheetContainerStyle,
  scrollViewProps,
  testID,
  forceRtlStorybook,
}: Omit<BottomDrawerProps, 'visible'>) {
  const { translateY } = useSlideIn(240);
  const sheet = useRef<View>(null);
  const id = testID && `BottomSheet-${testID}`;
  return (
    <Overlay
      onRequestClose={() => onBack?.()}
      onEscape={onDismiss}
      onCalledAway={() => onDismiss?.()}
      accessibilityLabel={accessibilityLabel}
      testID={id}
      sheet={sheet}
    >
      <Backdrop onPress={onDismiss} style={[styles.backdrop, containerStyle]} />
      <AboveKeyboard style={styles.bottom}>
        <Animated.View
          ref={sheet}
          style={[styles.sheet, sheetContainerStyle, { transform: [{ translateY }] }]}
        >
          {title ? (
            <DrawerTitle
              title={title}
              onHide={hideBackButton ? undefined : (onDismiss ?? (() => {}))}
              confirmText={confirmText}
              confirmLoading={confirmLoading}
              onConfirm={onConfirm}
              confirmTestID={id && `${id}-confirm-button`}
              forceRtlStorybook={forceRtlStorybook}
            />
          ) : null}
          <ScrollView
            keyboardShouldPersistTaps="handled"
            {...scrollViewProps}
            style={[styles.content, scrollViewProps?.style]}
            contentContainerStyle={[styles.filled, scrollViewProps?.contentContainerStyle]}
          >
            {children}
          </ScrollView>
        </Animated.View>
      </AboveKeyboard>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  bottom: {
    flex: 1,
    justifyContent: 'flex-end',
    paddingTop: insets?.top,
    pointerEvents: 'box-none',
  },
  sheet: {
    backgroundColor: colors.WHITE,
    borderTopEndRadius: radius.xl,
    borderTopStartRadius: radius.xl,
    flexShrink: 1,
    overflow: 'hidden',
    paddingBottom: insets?.bottom,
    paddingTop: 20,
  },
  content: { flexGrow: 0, flexShrink: 1 },
  filled: { flexGrow: 1 },
});
