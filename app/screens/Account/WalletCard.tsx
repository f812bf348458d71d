import Wallet from 'lucide-react-native/icons/wallet';
import { ServiceLinkCard } from '@/app/components';
import { convertPointsToSar } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { formatRiyals } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';

export function formatWalletPointsAsRiyals(points?: number | null) {
  return points ? formatRiyals(convertPointsToSar(points)) : strings('no_balance');
}

export function WalletCard() {
  const { navigate } = useAppNavigation();
  const { user } = useUser();
  return (
    <ServiceLinkCard
      icon={Wallet}
      title={strings('wallet')}
      description={formatWalletPointsAsRiyals(user?.points_balance)}
      onPress={() => navigate('WalletScreen')}
    />
  );
}
