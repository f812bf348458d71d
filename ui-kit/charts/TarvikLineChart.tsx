import { line } from 'd3-shape';
import { Circle, Path } from 'react-native-svg';
import { colors } from '../theme';
import { ChartFrame } from './ChartFrame';
import type { ChartProps, Scales } from './scales';

export function TarvikLineChart(chart: ChartProps) {
  const { data } = chart;
  const draw = ({ centre, heightOf }: Scales) => {
    const path = line<number>()
      .x((_, index) => centre(index))
      .y(heightOf);
    return (
      <>
        <Path d={path([...data]) ?? ''} fill="none" stroke={colors.PRIMARY} strokeWidth={2} />
        {data.map((value, index) => (
          <Circle
            // biome-ignore lint/suspicious/noArrayIndexKey: a point is its position
            key={index}
            cx={centre(index)}
            cy={heightOf(value)}
            r={5}
            fill={colors.PRIMARY}
            stroke={colors.PRIMARY}
            strokeWidth={1}
          />
        ))}
      </>
    );
  };
  return <ChartFrame {...chart} width={336} height={168} segments={data.length} draw={draw} />;
}
