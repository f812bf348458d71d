import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { TarvikText } from '../base';
import { leftToRightStyle } from '../direction';
import { kitText } from '../handle';
import { colors, Dimensions, getSize, radius, step } from '../theme';
import { type ChartProps, type ChartScales, createChartScales } from './scales';

interface ChartFrameProps extends ChartProps {
  /** Width on a 360 dp wide screen. Scaled to the actual screen. */
  width: number;
  height: number;
  /** Number of spaces between the horizontal grid lines. */
  segments: number;
  renderData: (scales: ChartScales) => ReactNode;
}

const LINE_HEIGHT = 14;

/**
 * Renders the title, axes, and labels of a chart. `renderData` adds the bars or lines. Screen readers read
 * the values.
 */
export function ChartFrame({ width, height, segments, renderData, ...chart }: ChartFrameProps) {
  const { label, labels, data, backgroundColor = colors.WHITE } = chart;
  const { width: chartWidth, height: chartHeight } = getSize(width, height);
  const size = { width: chartWidth, height: chartHeight };
  const scales = createChartScales(chart, size, Math.max(segments, 1));
  const spokenValues = labels.map((name, index) => `${name.replace('\n', ' ')}: ${data[index] ?? 0}`);

  return (
    <View>
      <TarvikText type="subtitle-3" containerStyle={styles.title}>
        {label}
      </TarvikText>
      <View
        accessible
        role="img"
        aria-label={[label, ...spokenValues].join(', ')}
        style={[styles.frame, size, { backgroundColor }]}
      >
        <Svg {...size}>
          {scales.gridLines.map(({ y, text }) => (
            <Line key={text + y} x1={scales.startX} x2={scales.endX} y1={y} y2={y} stroke={colors.GRAY_02} />
          ))}
          {renderData(scales)}
        </Svg>
        {scales.gridLines.map(({ y, text }) => (
          <TarvikText
            key={text + y}
            allowFontScaling={false}
            textAlign="right"
            customStyle={[
              styles.text,
              // In Arabic, Android would take "right" for the left side.
              leftToRightStyle,
              { left: 0, top: y - LINE_HEIGHT / 2, width: scales.startX - 6 },
            ]}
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
                left: scales.getCenterX(index) - scales.labelWidth / 2,
                top: scales.baseY + 4,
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
