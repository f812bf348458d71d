import { line } from 'd3-shape';
import { Circle, Path } from 'react-native-svg';
import { colors } from '../theme';
import { ChartFrame } from './ChartFrame';
import type { ChartProps, ChartScales } from './scales';

export function TarvikLineChart(chart: ChartProps) {
  const { data } = chart;
  const renderLine = ({ getCenterX, getY }: ChartScales) => {
    const path = line<number>()
      .x((_, index) => getCenterX(index))
      .y(getY);
    return (
      <>
        <Path d={path([...data]) ?? ''} fill="none" stroke={colors.PRIMARY} strokeWidth={2} />
        {data.map((value, index) => (
          <Circle
            // biome-ignore lint/suspicious/noArrayIndexKey: a point is identified by its position
            key={index}
            cx={getCenterX(index)}
            cy={getY(value)}
            r={5}
            fill={colors.PRIMARY}
            stroke={colors.PRIMARY}
            strokeWidth={1}
          />
        ))}
      </>
    );
  };
  return <ChartFrame {...chart} width={336} height={168} segments={data.length} renderData={renderLine} />;
}
