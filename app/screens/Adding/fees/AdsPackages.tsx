import { View } from 'react-native';
import { readOffer } from '@/app/api/payments';
import { PackageTiles, packageIcons, useMyPackages } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, Loader, TarvikButton, TarvikText } from '@/ui-kit';
import { PackageDetails } from './PackageDetails';

/** What a broker can buy instead of paying for each ad. */
export function AdsPackages() {
  const { navigate } = useAppNavigation();
  const { offers, chosen, ...choice } = useMyPackages();
  if (offers.isLoading) return <Loader />;
  if (!chosen) return null;

  return (
    <View style={{ gap: 16 }}>
      <PackageTiles {...choice} chosen={chosen} iconOf={(_, order) => packageIcons[order]} />
      <PackageDetails
        features={readOffer(chosen.description, appConfig.lang).features}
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
