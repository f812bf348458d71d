import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { isRightToLeft } from '@/platform/layout';
import { colors, getSize, type IconDrawing, shadows, TarvikButton, useToastObstacle } from '@/ui-kit';

interface StepButtonProps {
  name: 'next' | 'previous';
  icon: IconDrawing;
  onPress?: () => void;
}

const StepButton = ({ name, icon, onPress }: StepButtonProps) => (
  <TarvikButton
    color="secondary"
    icon={icon}
    iconSize={35}
    disabled={!onPress}
    accessibilityLabel={strings(name)}
    onPress={onPress}
  />
);

interface StepBarProps {
  /** Absent where the list ends. */
  onNext?: () => void;
  onPrevious?: () => void;
  /** For a bar that another one stands on: the upper one draws the shadow. */
  hideShadow?: boolean;
  children?: ReactNode;
}

/** At the foot of a page that is one of many: the way to its neighbours, and what can be done here. */
export const StepBar = ({ onNext, onPrevious, hideShadow, children }: StepBarProps) => (
  <View ref={useToastObstacle()} style={[styles.bar, !hideShadow && shadows.xs]}>
    <StepButton name="next" icon={ChevronRight} onPress={onNext} />
    <View style={styles.middle}>{children}</View>
    <StepButton name="previous" icon={ChevronLeft} onPress={onPrevious} />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    // The next one lies to the right in both languages, as it does for a swipe.
    flexDirection: isRightToLeft() ? 'row' : 'row-reverse',
    alignItems: 'center',
    gap: 12,
    minHeight: getSize(360, 60).height,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: colors.GRAY_01,
    backgroundColor: colors.WHITE,
  },
  middle: { flex: 1 },
});
