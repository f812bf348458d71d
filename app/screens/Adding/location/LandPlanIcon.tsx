import LandPlot from 'lucide-react-native/icons/land-plot';
import type { ComponentProps } from 'react';
import { MapButton } from '@/app/components/map';
import { strings } from '@/app/texts';
import { colors } from '@/ui-kit';

interface LandPlanIconProps extends Pick<ComponentProps<typeof MapButton>, 'height' | 'width' | 'onPress'> {
  iconSize: number;
}

export function LandPlanIcon({ iconSize, ...button }: LandPlanIconProps) {
  return (
    <MapButton {...button} label={strings('parcel_plan_search')}>
      <LandPlot size={iconSize} color={colors.GRAY_05} strokeWidth={1.75} />
    </MapButton>
  );
}
