import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { TarvikText } from '../base';
import { kitText } from '../handle';
import { colors, Dimensions, getSize, radius, step } from '../theme';
import { type ChartProps, createScales, type Scales } from './scales';

interface ChartFrameProps extends ChartProps {
  /** In units of the design, like those of `getSize`. */
  width: number;
  height: number;
  /** Between the lines across the drawing. */
  segments: number;
  draw: (scales: Scales) => ReactNode;
}

const LINE_HEIGHT = 14;

/** Title, axes and labels around a drawing. A screen reader hears the numbers. */
export function ChartFrame({ width, height, segments, draw, ...chart }: ChartFrameProps) {
  const { label, labels, data, backgroundColor = colors.WHITE } = chart;
  const { width: drawnWidth, height: drawnHeight } = getSize(width, height);
  const size = { width: drawnWidth, height: drawnHeight };
  const scales = createScales(chart, size, Math.max(segments, 1));
  const numbers = labels.map((name, index) => `${name.replace('\n', ' ')}: ${data[index] ?? 0}`);

  return (
    <View>
      <TarvikText type="subtitle-3" containerStyle={styles.title}>
        {label}
      </TarvikText>
      <View
        accessible
        role="img"
        aria-label={[label, ...numbers].join(', ')}
        style={[styles.frame, size, { backgroundColor }]}
      >
        <Svg {...size}>
          {scales.marks.map(({ y, text }) => (
            <Line key={text + y} x1={scales.start} x2={scales.end} y1={y} y2={y} stroke={colors.GRAY_02} />
          ))}
          {draw(scales)}
        </Svg>
        {scales.marks.map(({ y, text }) => (
          <TarvikText
            key={text + y}
            allowFontScaling={false}
            textAlign="right"
            customStyle={[styles.text, { left: 0, top: y - LINE_HEIGHT / 2, width: scales.start - 6 }]}
          >
            {text}
          </TarvikText>
        ))}
        {labels.map((name, index) => (
          <TarvikText
            key={name}
            allowFontScaling={false}
            textAlign="center"
            customStyle={[
              styles.text,
              {
                left: scales.centre(index) - scales.labelWidth / 2,
                top: scales.base + 4,
                width: scales.labelWidth,
              },
            ]}
          >
            {name}
          </TarvikText>
        ))}
        {!data.length && (
          <View style={styles.empty}>
            <TarvikText>{kitText('noResult')}</TarvikText>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: step(2) },
  frame: { overflow: 'hidden', borderRadius: radius.md },
  text: {
    position: 'absolute',
    fontSize: 11 * Math.min(Dimensions.sizeRatio, 1),
    lineHeight: LINE_HEIGHT,
    color: colors.GRAY_06,
  },
  empty: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
