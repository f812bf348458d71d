import BadgePercent from 'lucide-react-native/icons/badge-percent';
import KeyRound from 'lucide-react-native/icons/key-round';
import Megaphone from 'lucide-react-native/icons/megaphone';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { parsePackageDescription } from '@/app/api/payments';
import { ChoiceTile } from '@/app/components';
import { LoadingOrError, toRequestState } from '@/app/components/lists';
import { appConfig } from '@/app/core/config';
import { useAppNavigation } from '@/app/core/navigation';
import { formatRiyals } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, FormLayout, type IconComponent, TarvikText } from '@/ui-kit';
import { getFeeName } from './getFeeName';
import { useOwnerFees } from './useOwnerFees';

const icons: Record<number, IconComponent> = { 4: BadgePercent, 5: KeyRound, 25: Megaphone };

export function OwnersFeesScreen() {
  const { goBack, navigate } = useAppNavigation();
  const fees = useOwnerFees();
  const [chosenType, setChosenType] = useState<number>();
  const chosen = fees.data?.find(({ transaction_type }) => transaction_type === chosenType);
  const features = parsePackageDescription(chosen?.description, appConfig.lang).features.map(
    (feature) => `- ${feature}`,
  );

  return (
    <FormLayout
      headerText={strings('owners')}
      progress={{ currentPage: 1, totalPages: 4 }}
      backText={strings('back')}
      nextText={strings('next')}
      disableNext={!chosen}
      onPrev={goBack}
      onNext={() => chosen && navigate('OwnerFeesAdsNumber', { fee: chosen })}
      contentContainerStyle={styles.page}
    >
      {fees.data ? (
        <>
          <View role="radiogroup" aria-label={strings('owners')} style={styles.tiles}>
            {fees.data.map((fee) => (
              <ChoiceTile
                key={fee.transaction_type}
                icon={icons[fee.transaction_type]}
                title={getFeeName(fee)}
                isChosen={fee === chosen}
                onPress={() => setChosenType(fee.transaction_type)}
              >
                <TarvikText type="body-3" color={colors.GRAY_05}>
                  {formatRiyals(fee.value)}
                </TarvikText>
              </ChoiceTile>
            ))}
          </View>
          <TarvikText type="body-3" color={colors.GRAY_05}>
            {[strings('fees_conditions'), ...features].join('\n')}
          </TarvikText>
        </>
      ) : (
        <LoadingOrError request={toRequestState(fees, 'fees_not_loaded')} />
      )}
    </FormLayout>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-between', padding: 16, gap: 16 },
  tiles: { flexDirection: 'row', gap: 8 },
});
