import RadioTower from 'lucide-react-native/icons/radio-tower';
import { memo } from 'react';
import type { StcCoverage } from '@/app/api/geocode';
import { MapButton } from '@/app/components/map';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors } from '@/ui-kit';

interface STCConnectionAvailabilityIconProps {
  coverage: StcCoverage;
  visible: boolean;
}

/** Shows which mobile networks are available at the center of the map. */
export const STCConnectionAvailabilityIcon = memo(function STCConnectionAvailabilityIcon({
  coverage,
  visible,
}: STCConnectionAvailabilityIconProps) {
  const { navigate } = useAppNavigation();
  const { fiber, fourth_generation, fifth_generation } = coverage;
  const generation = fifth_generation ? '5G' : fourth_generation ? '4G' : undefined;
  const badges = [fiber && strings('fiber'), generation].filter(Boolean).join(' + ');

  return (
    <MapButton
      label={`${strings('stc_coverage')} ${badges}`}
      visible={visible}
      duration={250}
      badge={badges}
      onPress={() => navigate('StcServicesScreen')}
    >
      <RadioTower size={28} color={colors.GRAY_05} strokeWidth={1.75} />
    </MapButton>
  );
});
