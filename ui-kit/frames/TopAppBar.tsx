/*
 * Draws the bar at the top of a screen: an optional spacer for the status bar, a row with a
 * leading slot, the middle and a trailing slot, and below that row whatever `bottom` holds. The
 * slots are plain props, and each has its own test for being empty, so the choice between
 * `undefined`, `null` and `false` matters to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { getStatusBarHeight } from '@/platform/window';
import { ClickableIcon, TarvikShadow, TarvikText } from '../base';
import { kitText, goBack as leaveScreen } from '../handle';
import { getBackIcon } from '../icons/getBackIcon';
import { colors, getStorybookRtl, step } from '../theme';

interface TopAppBarProps {
  text?: string;
  /**
   * Replaces the title. `null` falls back to `text` just as `undefined` does, but `false` counts
   * as content and leaves the middle blank.
   */
  center?: ReactNode;
  /**
   * Only `undefined` brings the back button. Pass `null` for a bar without one; the gap beside it
   * stays.
   */
  left?: ReactNode;
  right?: ReactNode;
  bottom?: ReactNode;
  /** Called by the back button. By default, the app goes back one screen. */
  goBack?: () => void;
  hideShadow?: boolean;
  /** Adds space at the top for a translucent status bar. */
  overlayStatusBar?: boolean;
  onLayout?: ViewProps['onLayout'];
  forceRtlStorybook?: boolean;
}

export function TopAppBar({
  text,
  center,
  left,
  right,
  bottom,
  goBack = leaveScreen,
  hideShadow,
  overlayStatusBar = true,
  onLayout,
  forceRtlStorybook,
}: TopAppBarProps) {
  return (
    <TarvikShadow size={hideShadow ? 'none' : 'xs'} containerStyle={styles.bar} onLayout={onLayout}>
      {overlayStatusBar && <View style={{ height: getStatusBarHeight() ?? 24 }} />}
      <View style={[styles.row, getStorybookRtl(forceRtlStorybook)]}>
        {left === undefined ? (
          <ClickableIcon
            icon={getBackIcon(forceRtlStorybook)}
            size={30}
            color={colors.PRIMARY}
            onPress={() => goBack()}
            accessibilityLabel={kitText('back')}
          />
        ) : (
          left
        )}
        <View style={styles.gap} />
        <View style={styles.center}>
          {center ?? (
            <TarvikText type="subtitle-2" numberOfLines={2} isHeading={Boolean(text)}>
              {text}
            </TarvikText>
          )}
        </View>
        {right ? <View style={styles.right}>{right}</View> : null}
      </View>
      {bottom}
    </TarvikShadow>
  );
}

/**
 * `center` takes the width that the other slots leave.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: colors.WHITE, paddingHorizontal: step(4), zIndex: 10 },
  row: { alignItems: 'center', minHeight: 58, paddingVertical: 4 },
  gap: { width: step(4) },
  center: { flex: 1, minWidth: '30%' },
  right: { flexShrink: 1 },
});
