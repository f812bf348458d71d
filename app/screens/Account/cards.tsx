import Megaphone from 'lucide-react-native/icons/megaphone';
import Wallet from 'lucide-react-native/icons/wallet';
import { StyleSheet, View } from 'react-native';
import { SectionCard } from '@/app/components';
import { convertPointsToSar } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { inRiyals } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, type IconDrawing } from '@/ui-kit';

interface EntryCardProps {
  title: string;
  description: string;
  icon: IconDrawing;
  onPress: () => void;
}

function EntryCard({ icon: Icon, ...card }: EntryCardProps) {
  return (
    <SectionCard
      {...card}
      showArrow
      style={styles.card}
      icon={
        <View style={styles.icon}>
          <Icon width={22} height={22} color={colors.PRIMARY} />
        </View>
      }
    />
  );
}

export function balanceText(points?: number | null) {
  return points ? inRiyals(convertPointsToSar(points)) : strings('no_balance');
}

export function WalletCard() {
  const { navigate } = useAppNavigation();
  const { user } = useUser();
  return (
    <EntryCard
      icon={Wallet}
      title={strings('wallet')}
      description={balanceText(user?.points_balance)}
      onPress={() => navigate('WalletScreen')}
    />
  );
}

export function CampaignsCard() {
  const { navigate } = useAppNavigation();
  const { user } = useUser();
  if (!user?.can_sov) return null;
  return (
    <EntryCard
      icon={Megaphone}
      title={strings('campaigns')}
      description={strings('promote_listing_desc')}
      onPress={() => navigate('ListingCampaignsListScreen')}
    />
  );
}

const styles = StyleSheet.create({
  card: { borderColor: colors.GRAY_02, borderRadius: 12, borderWidth: 1, backgroundColor: colors.WHITE },
  icon: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.PRIMARY_01,
  },
});
