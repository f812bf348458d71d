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
import { KeyboardAvoidingArea } from '../frames/KeyboardAvoidingArea';
import { useSlideIn } from '../motion';
import { Backdrop, Overlay } from '../overlay';
import { useAppWindowInsets } from '../root/useAppWindowInsets';
import { colors, radius } from '../theme';
import { DrawerTitle } from './DrawerTitle';

export interface BottomDrawerProps {
  visible: boolean;
  /** Called when the user wants to close the drawer. The parent must then set `visible` to false. */
  onDismiss?: () => void;
  /** Called when the user presses the back button of the phone or browser. Defaults to `onDismiss`. */
  onBack?: () => void;
  /** Without a title, the drawer has neither a hide button nor a confirm button. */
  title?: string;
  hideBackButton?: boolean;
  /** For screen readers, if the drawer has no title. */
  accessibilityLabel?: string;
  confirmText?: string;
  /** Shows a spinner in the confirm button and disables the button. */
  confirmLoading?: boolean;
  onConfirm?: () => void;
  children?: ReactNode;
  /** Style of the backdrop. */
  containerStyle?: StyleProp<ViewStyle>;
  sheetContainerStyle?: StyleProp<ViewStyle>;
  scrollViewProps?: ScrollViewProps;
  testID?: string;
  forceRtlStorybook?: boolean;
}

/** Drawer at the bottom of the screen. Unmounts its children while hidden, so they lose their state. */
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
  // Space for the status bar above the sheet, and for the navigation bar at the bottom of the sheet.
  const { top, bottom } = useAppWindowInsets();
  return (
    <Overlay
      onRequestClose={() => onBack?.()}
      onEscape={onDismiss}
      onForcedClose={() => onDismiss?.()}
      accessibilityLabel={accessibilityLabel}
      testID={id}
      sheet={sheet}
    >
      <Backdrop onPress={onDismiss} style={[styles.backdrop, containerStyle]} />
      <KeyboardAvoidingArea style={[styles.bottom, { paddingTop: top }]} bottomSpace={bottom}>
        <Animated.View
          ref={sheet}
          style={[styles.sheet, { paddingBottom: bottom, transform: [{ translateY }] }, sheetContainerStyle]}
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
      </KeyboardAvoidingArea>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  bottom: {
    flex: 1,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  sheet: {
    backgroundColor: colors.WHITE,
    borderTopEndRadius: radius.xl,
    borderTopStartRadius: radius.xl,
    flexShrink: 1,
    overflow: 'hidden',
    paddingTop: 20,
  },
  content: { flexGrow: 0, flexShrink: 1 },
  filled: { flexGrow: 1 },
});
