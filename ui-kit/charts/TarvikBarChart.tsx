import { Rect } from 'react-native-svg';
import { colors } from '../theme';
import { ChartFrame } from './ChartFrame';
import type { ChartProps, Scales } from './scales';

const SEGMENTS = 4;

export function TarvikBarChart(chart: ChartProps) {
  const draw = ({ centre, columnWidth, heightOf, base }: Scales) =>
    chart.data.map((value, index) => (
      <Rect
        // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its position
        key={index}
        x={centre(index) - columnWidth / 2}
        y={heightOf(value)}
        width={columnWidth}
        height={base - heightOf(value)}
        rx={2}
        fill={colors.PRIMARY}
      />
    ));
  return <ChartFrame {...chart} width={334} height={170} segments={SEGMENTS} draw={draw} />;
}
