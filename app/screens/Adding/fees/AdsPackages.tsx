import Boxes from 'lucide-react-native/icons/boxes';
import Gem from 'lucide-react-native/icons/gem';
import Package from 'lucide-react-native/icons/package';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { readOffer } from '@/app/api/payments';
import { ChoiceTile, useMyPackages } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, Loader, TarvikButton, TarvikText } from '@/ui-kit';
import { PackageDetails } from './PackageDetails';

const icons = [Package, Boxes, Gem];

/** What a broker can buy instead of paying for each ad. */
export function AdsPackages() {
  const { navigate } = useAppNavigation();
  const [chosenType, setChosenType] = useState<number>();
  const { data, isLoading } = useMyPackages();
  const packages = data ?? [];
  const chosen = packages.find(({ sub_pkg_type }) => sub_pkg_type === chosenType) ?? packages[0];
  if (isLoading) return <Loader />;
  if (!chosen) return null;

  return (
    <View style={styles.block}>
      <View role="radiogroup" aria-label={strings('subscriptions')} style={styles.tiles}>
        {packages.map(({ sub_pkg_type: type, description }, order) => (
          <ChoiceTile
            key={type}
            icon={icons[order]}
            title={readOffer(description, appConfig.lang).title}
            isChosen={type === chosen.sub_pkg_type}
            onPress={() => setChosenType(type)}
          />
        ))}
      </View>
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

const styles = StyleSheet.create({
  block: { gap: 16 },
  tiles: { flexDirection: 'row', gap: 8 },
});
