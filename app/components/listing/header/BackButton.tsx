import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { Animated, StyleSheet } from 'react-native';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { isRightToLeft } from '@/platform/layout';
import { RoundButton } from './RoundButton';
import { headerSizes } from './sizes';

/** `elevation` can be an animated value that changes while the screen scrolls. */
interface BackButtonProps {
  elevation?: number | Animated.AnimatedInterpolation<number>;
  hasShadow?: boolean;
}

export function BackButton({ elevation = 6, hasShadow }: BackButtonProps) {
  const { goBack } = useAppNavigation();
  return (
    <Animated.View style={[styles.place, { elevation }]}>
      <RoundButton
        icon={isRightToLeft() ? ArrowRight : ArrowLeft}
        iconSize={27}
        label={strings('back')}
        hasShadow={hasShadow}
        onPress={() => goBack()}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: headerSizes.buttonTop, start: 15, zIndex: 4, borderRadius: 20 },
});
