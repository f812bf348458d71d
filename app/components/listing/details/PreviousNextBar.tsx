import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { isRightToLeft } from '@/platform/layout';
import { colors, getSize, type IconComponent, shadows, TarvikButton, useToastObstacle } from '@/ui-kit';

interface StepButtonProps {
  name: 'next' | 'previous';
  icon: IconComponent;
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

interface PreviousNextBarProps {
  /** If undefined, the button is disabled, for example at the end of the list. */
  onNext?: () => void;
  onPrevious?: () => void;
  /** Set this if another bar is directly above this one and already has a shadow. */
  hideShadow?: boolean;
  children?: ReactNode;
}

/** Shows a bottom bar with buttons for the next and the previous item, and other content in between. */
export const PreviousNextBar = ({ onNext, onPrevious, hideShadow, children }: PreviousNextBarProps) => (
  <View ref={useToastObstacle()} style={[styles.bar, !hideShadow && shadows.xs]}>
    <StepButton name="next" icon={ChevronRight} onPress={onNext} />
    <View style={styles.middle}>{children}</View>
    <StepButton name="previous" icon={ChevronLeft} onPress={onPrevious} />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    // The "next" button is on the right in both languages, because swiping works in the same direction.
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
