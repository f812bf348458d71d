import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import { parsePackageDescription } from '@/app/api/payments';
import { PackageTiles, packageIcons, useSubscriptionPackageChoice } from '@/app/components';
import { checkAuth } from '@/app/components/auth';
import { LoadingOrError, toRequestState } from '@/app/components/lists';
import { appConfig } from '@/app/core/config';
import { useAppNavigation } from '@/app/core/navigation';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, FormLayout, rounded, TarvikText } from '@/ui-kit';
import { PackagePrice } from './PackagePrice';
import { useConfirmSubscriptionTerms } from './useConfirmSubscriptionTerms';

const Features = ({ features }: { features: string[] }) => (
  <View style={styles.features}>
    <TarvikText type="subtitle-3">{strings('subscription_information')}</TarvikText>
    {features.map((feature) => (
      <View key={feature} style={styles.feature}>
        <Check width={14} height={14} color={colors.PRIMARY} />
        <TarvikText type="body-2" containerStyle={styles.text}>
          {feature}
        </TarvikText>
      </View>
    ))}
  </View>
);

function MarketerPackages() {
  const { goBack, navigate } = useAppNavigation();
  const { offers, chosen, ...choice } = useSubscriptionPackageChoice();
  const terms = useConfirmSubscriptionTerms(() => chosen && navigate('PaymentMethodScreen', { pkg: chosen }));
  const note = chosen?.note?.trim();

  return (
    <FormLayout
      headerText={strings('marketer_or_office')}
      progress={{ currentPage: 1, totalPages: 4 }}
      backText={strings('back')}
      nextText={strings((chosen?.action as TranslationKey) || 'next')}
      disableNext={!chosen?.enabled}
      isScreenLoading={terms.isPending}
      isSending={terms.isSending}
      onPrev={goBack}
      onNext={terms.submit}
      contentContainerStyle={styles.page}
    >
      {offers.data ? (
        <>
          <PackageTiles
            {...choice}
            chosen={chosen}
            getIcon={({ sub_pkg_type }) => packageIcons[sub_pkg_type - 1] ?? packageIcons[0]}
          />
          <Features features={parsePackageDescription(chosen?.description, appConfig.lang).features} />
          <PackagePrice {...chosen} />
          {Boolean(note) && <TarvikText type="body-3" color={colors.GRAY_05}>{`* ${note}`}</TarvikText>}
        </>
      ) : (
        <LoadingOrError request={toRequestState(offers, 'packages_not_loaded')} />
      )}
    </FormLayout>
  );
}

export const MarketerPackagesScreen = checkAuth(MarketerPackages, 'MarketerPackagesScreen');

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  features: { backgroundColor: colors.WHITE, padding: 16, gap: 10, ...rounded.md },
  feature: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
