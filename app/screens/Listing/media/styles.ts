import { StyleSheet } from 'react-native';
import { colors, Dimensions } from '@/ui-kit';

export const MEDIA_HEIGHT = 250;

export const mediaStyles = StyleSheet.create({
  page: {
    width: Dimensions.deviceWidth,
    height: MEDIA_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colors.GRAY_01,
  },
  home: { width: 96, height: 96 },
});
