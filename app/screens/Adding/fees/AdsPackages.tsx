import { View } from 'react-native';
import { parsePackageDescription } from '@/app/api/payments';
import { PackageTiles, packageIcons, useSubscriptionPackageChoice } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, Loader, TarvikButton, TarvikText } from '@/ui-kit';
import { PackageDetails } from './PackageDetails';

/** Shows the packages that a broker can buy instead of paying for each ad. */
export function AdsPackages() {
  const { navigate } = useAppNavigation();
  const { offers, chosen, ...choice } = useSubscriptionPackageChoice();
  if (offers.isLoading) return <Loader />;
  if (!chosen) return null;

  return (
    <View style={{ gap: 16 }}>
      <PackageTiles {...choice} chosen={chosen} getIcon={(_, order) => packageIcons[order]} />
      <PackageDetails
        features={parsePackageDescription(chosen.description, appConfig.lang).features}
        value={chosen.value}
      />
      <TarvikButton
        type="outline"
        title={strings('subscribe')}
        onPress={() => navigate('PaymentMethodScreen', { pkg: chosen })}
      />
      <TarvikText type="body-2" color={colors.GRAY_05}>
        {strings('package_expiry')}
      </TarvikText>
    </View>
  );
}
