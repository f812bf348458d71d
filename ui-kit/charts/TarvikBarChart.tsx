import { Rect } from 'react-native-svg';
import { colors } from '../theme';
import { ChartFrame } from './ChartFrame';
import type { ChartProps, ChartScales } from './scales';

const SEGMENTS = 4;

export function TarvikBarChart(chart: ChartProps) {
  const renderBars = ({ getCenterX, columnWidth, getY, baseY }: ChartScales) =>
    chart.data.map((value, index) => (
      <Rect
        // biome-ignore lint/suspicious/noArrayIndexKey: a bar is identified by its position
        key={index}
        x={getCenterX(index) - columnWidth / 2}
        y={getY(value)}
        width={columnWidth}
        height={baseY - getY(value)}
        rx={2}
        fill={colors.PRIMARY}
      />
    ));
  return <ChartFrame {...chart} width={334} height={170} segments={SEGMENTS} renderData={renderBars} />;
}
