import { scaleBand, scaleLinear } from 'd3-scale';

export interface ChartProps {
  /** The title. */
  label: string;
  /** Below the axis, one for each number. A line break sets the second half under the first. */
  labels: readonly string[];
  data: readonly number[];
  backgroundColor?: string;
}

interface Size {
  width: number;
  height: number;
}

const TOP = 10;
const BOTTOM = 36;
const END = 8;
const DIGIT = 6.5;

/** Where the parts of a drawing lie in it. Time runs from the left in both languages, as in a table of numbers. */
export function createScales({ labels, data }: ChartProps, { width, height }: Size, segments: number) {
  const largest = Math.max(0, ...data) || 1;
  const values = Array.from({ length: segments + 1 }, (_, index) => (largest * index) / segments);
  const start = 12 + DIGIT * largest.toFixed(1).length;
  const columns = scaleBand<number>()
    .domain(labels.map((_, index) => index))
    .range([start, width - END])
    .padding(0.3);
  const heights = scaleLinear()
    .domain([0, largest])
    .range([height - BOTTOM, TOP]);
  return {
    start,
    end: width - END,
    base: height - BOTTOM,
    columnWidth: columns.bandwidth(),
    labelWidth: columns.step(),
    centre: (index: number) => (columns(index) ?? start) + columns.bandwidth() / 2,
    heightOf: (value: number) => heights(value),
    marks: values.map((value) => ({ y: heights(value), text: value.toFixed(1) })),
  };
}

export type Scales = ReturnType<typeof createScales>;
