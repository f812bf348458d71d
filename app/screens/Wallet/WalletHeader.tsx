import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import { convertPointsToSar } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { formatRiyals } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, getSize, Spinner, TarvikButton, TarvikText, TopAppBar } from '@/ui-kit';

interface WalletHeaderProps {
  points?: number | null;
  isLoading: boolean;
}

export function WalletHeader({ points, isLoading }: WalletHeaderProps) {
  const { navigate } = useAppNavigation();
  return (
    <TopAppBar
      text={strings('wallet')}
      bottom={
        <View style={styles.bottom}>
          <View style={styles.balance}>
            {isLoading ? (
              <Spinner size="large" />
            ) : (
              <TarvikText type="headline-3" color={colors.PRIMARY_07}>
                {formatRiyals(convertPointsToSar(points))}
              </TarvikText>
            )}
          </View>
          <TarvikButton
            icon={Plus}
            title={strings('topup')}
            onPress={() => navigate('AddWalletBalanceScreen')}
          />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  bottom: { gap: 12, paddingBottom: 16 },
  balance: { minHeight: getSize(360, 40).height, alignItems: 'center', justifyContent: 'center' },
});
