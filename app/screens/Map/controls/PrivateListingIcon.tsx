import Handshake from 'lucide-react-native/icons/handshake';
import { StyleSheet, View } from 'react-native';
import { useConfigurations } from '@/app/api/info';
import { MapButton } from '@/app/components/map';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors } from '@/ui-kit';

export function PrivateListingIcon({ top }: { top: number }) {
  const { navigate } = useAppNavigation();
  const { privateListingsConfig } = useConfigurations();
  if (!privateListingsConfig?.enabled) return null;

  return (
    <View style={[styles.place, { top }]}>
      <MapButton label={strings('private_listings')} onPress={() => navigate('PrivateListingListScreen')}>
        <Handshake size={22} color={colors.PRIMARY_06} strokeWidth={1.75} />
      </MapButton>
    </View>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', end: 12 } });
