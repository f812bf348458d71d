import Wallet from 'lucide-react-native/icons/wallet';
import { EntryCard } from '@/app/components';
import { convertPointsToSar } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { inRiyals } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';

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
