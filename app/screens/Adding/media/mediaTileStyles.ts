import { StyleSheet } from 'react-native';
import { colors, rounded } from '@/ui-kit';

export const mediaTileStyles = StyleSheet.create({
  tile: {
    ...rounded.md,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.GRAY_02,
    backgroundColor: colors.WHITE,
  },
  media: { aspectRatio: 336 / 200, overflow: 'hidden', backgroundColor: colors.GRAY_01 },
  sending: { opacity: 0.5 },
});
