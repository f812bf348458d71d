import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { strings } from '@/app/texts';
import { colors, spacing, TarvikButton, useToastObstacle } from '@/ui-kit';

/** Shows the main button of a screen in a white bar at the bottom. */
export function SubmitButton(props: Partial<ComponentProps<typeof TarvikButton>>) {
  return (
    <View ref={useToastObstacle()} style={[spacing.py2, spacing.px3, styles.submit]}>
      <TarvikButton title={strings('continue')} {...props} />
    </View>
  );
}

interface BottomContainerProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function BottomContainer({ children, style }: BottomContainerProps) {
  return (
    <View ref={useToastObstacle()} style={[spacing.py2, spacing.px3, styles.container, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  submit: { zIndex: 99, borderTopWidth: 0.5, borderTopColor: colors.GRAY_02, backgroundColor: colors.WHITE },
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderTopWidth: 1,
    borderTopColor: colors.GRAY_02,
    backgroundColor: colors.WHITE,
  },
});
