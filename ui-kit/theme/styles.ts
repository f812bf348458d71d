import { StyleSheet } from 'react-native';
import { colors } from './colors';
import { createShadeStyles } from './shades';

export const opacity = {
  0: { opacity: 0 },
  25: { opacity: 0.25 },
  50: { opacity: 0.5 },
  75: { opacity: 0.75 },
  100: { opacity: 1 },
} as const;

export const size = {
  w100: { width: '100%' },
  w95: { width: '95%' },
  w90: { width: '90%' },
  w85: { width: '85%' },
  w75: { width: '75%' },
  w50: { width: '50%' },
  w25: { width: '25%' },
  h100: { height: '100%' },
  h95: { height: '95%' },
  h85: { height: '85%' },
  h75: { height: '75%' },
  h50: { height: '50%' },
  h25: { height: '25%' },
} as const;

export const bg = createShadeStyles((backgroundColor) => ({ backgroundColor }));

const borderColor = colors.GRAY_01;

/**
 * Border styles. The width styles such as `md` also set a gray color, so another color must come after the
 * width.
 */
export const border = {
  hairLine: { borderWidth: StyleSheet.hairlineWidth, borderColor: colors.GRAY_03 },
  sm: { borderWidth: 0.5, borderColor },
  md: { borderWidth: 1, borderColor },
  lg: { borderWidth: 1.5, borderColor },
  xl: { borderWidth: 2, borderColor },
  t: {
    sm: { borderTopWidth: 0.5, borderColor },
    md: { borderTopWidth: 1, borderColor },
    lg: { borderTopWidth: 1.5, borderColor },
    xl: { borderTopWidth: 2, borderColor },
  },
  r: {
    sm: { borderRightWidth: 0.5, borderColor },
    md: { borderRightWidth: 1, borderColor },
    lg: { borderRightWidth: 1.5, borderColor },
    xl: { borderRightWidth: 2, borderColor },
  },
  l: {
    sm: { borderLeftWidth: 0.5, borderColor },
    md: { borderLeftWidth: 1, borderColor },
    lg: { borderLeftWidth: 1.5, borderColor },
    xl: { borderLeftWidth: 2, borderColor },
  },
  b: {
    sm: { borderBottomWidth: 0.5, borderColor },
    md: { borderBottomWidth: 1, borderColor },
    lg: { borderBottomWidth: 1.5, borderColor },
    xl: { borderBottomWidth: 2, borderColor },
  },
  ...createShadeStyles((color) => ({ borderColor: color })),
} as const;

export const layout = {
  flex1: { flex: 1 },
  flexGrow1: { flexGrow: 1 },
  flexShrink: { flexShrink: 1 },
  justifyContent: {
    flexStart: { justifyContent: 'flex-start' },
    flexEnd: { justifyContent: 'flex-end' },
    center: { justifyContent: 'center' },
    spaceBetween: { justifyContent: 'space-between' },
    spaceAround: { justifyContent: 'space-around' },
    spaceEvenly: { justifyContent: 'space-evenly' },
  },
  alignContent: {
    flexStart: { alignContent: 'flex-start' },
    flexEnd: { alignContent: 'flex-end' },
    center: { alignContent: 'center' },
    spaceBetween: { alignContent: 'space-between' },
    spaceAround: { alignContent: 'space-around' },
    stretch: { alignContent: 'stretch' },
  },
  alignItems: {
    flexStart: { alignItems: 'flex-start' },
    flexEnd: { alignItems: 'flex-end' },
    center: { alignItems: 'center' },
    stretch: { alignItems: 'stretch' },
    baseline: { alignItems: 'baseline' },
  },
  alignSelf: {
    auto: { alignSelf: 'auto' },
    flexStart: { alignSelf: 'flex-start' },
    flexEnd: { alignSelf: 'flex-end' },
    center: { alignSelf: 'center' },
    stretch: { alignSelf: 'stretch' },
    baseline: { alignSelf: 'baseline' },
  },
  overflow: {
    visible: { overflow: 'visible' },
    hidden: { overflow: 'hidden' },
    scroll: { overflow: 'scroll' },
  },
  position: {
    absolute: { position: 'absolute' },
    relative: { position: 'relative' },
    reset: { top: 0, right: 0, bottom: 0, left: 0 },
  },
  display: { none: { display: 'none' }, flex: { display: 'flex' } },
  center: { justifyContent: 'center', alignItems: 'center' },
  row: { flexDirection: 'row' },
  column: { flexDirection: 'column' },
  wrap: { flexWrap: 'wrap' },
} as const;
