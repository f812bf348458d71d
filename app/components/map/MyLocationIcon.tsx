import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import { strings } from '@/app/texts';
import { colors } from '@/ui-kit';
import { MapButton } from './MapButton';

interface MyLocationIconProps {
  width?: number;
  height?: number;
  iconSize: number;
  visible?: boolean;
  edge?: 'start' | 'end';
  onPress: () => void;
}

export function MyLocationIcon({ iconSize, ...button }: MyLocationIconProps) {
  return (
    <MapButton {...button} label={strings('my_location')}>
      <LocateFixed size={iconSize} color={colors.GRAY_05} strokeWidth={1.75} />
    </MapButton>
  );
}
