import { scaleBand, scaleLinear } from 'd3-scale';

export interface ChartProps {
  /** The chart's title. */
  label: string;
  /** Labels below the axis, one for each value. A line break starts a second line. */
  labels: readonly string[];
  data: readonly number[];
  backgroundColor?: string;
}

interface Size {
  width: number;
  height: number;
}

const TOP_MARGIN = 10;
const BOTTOM_MARGIN = 36;
const END_MARGIN = 8;
const DIGIT_WIDTH = 6.5;

/**
 * Calculates where to draw the parts of a chart. The first value is on the left in both languages.
 */
export function createChartScales({ labels, data }: ChartProps, { width, height }: Size, segments: number) {
  const largest = Math.max(0, ...data) || 1;
  const values = Array.from({ length: segments + 1 }, (_, index) => (largest * index) / segments);
  const startX = 12 + DIGIT_WIDTH * largest.toFixed(1).length;
  const xScale = scaleBand<number>()
    .domain(labels.map((_, index) => index))
    .range([startX, width - END_MARGIN])
    .padding(0.3);
  const yScale = scaleLinear()
    .domain([0, largest])
    .range([height - BOTTOM_MARGIN, TOP_MARGIN]);
  return {
    startX,
    endX: width - END_MARGIN,
    baseY: height - BOTTOM_MARGIN,
    columnWidth: xScale.bandwidth(),
    labelWidth: xScale.step(),
    getCenterX: (index: number) => (xScale(index) ?? startX) + xScale.bandwidth() / 2,
    getY: (value: number) => yScale(value),
    gridLines: values.map((value) => ({ y: yScale(value), text: value.toFixed(1) })),
  };
}

export type ChartScales = ReturnType<typeof createChartScales>;
