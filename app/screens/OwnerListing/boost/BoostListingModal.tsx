import { StyleSheet, View } from 'react-native';
import { getBoostingOptions } from '@/app/api/listing';
import { LoadingOrError, toRequestState } from '@/app/components/lists';
import { type ModalParams, useAppNavigation } from '@/app/core/navigation';
import { useSignedInQuery } from '@/app/state';
import { type BoostingOption, BoostOptionCard } from './BoostOptionCard';

export function BoostListingModal({ listingId, category }: Partial<ModalParams<'boost-listing'>>) {
  const { navigate } = useAppNavigation();
  const query = useSignedInQuery({
    queryKey: ['getBoostingOptions', category],
    queryFn: () => getBoostingOptions(category ?? 0),
    enabled: Boolean(category),
  });
  if (!listingId) return null;

  const choose = ({ text, option, price }: BoostingOption) =>
    navigate('PaymentMethodScreen', {
      isOldMethod: true,
      pkg: { name: text, type_id: `boost_${option}_${listingId}`, value: price },
    });

  return (
    <View style={styles.options}>
      {query.data?.map((option, index) => (
        <BoostOptionCard
          key={option.option}
          option={option}
          position={index}
          onPress={() => choose(option)}
        />
      )) ?? <LoadingOrError request={toRequestState(query, 'prices_not_loaded')} />}
    </View>
  );
}

const styles = StyleSheet.create({ options: { gap: 12, padding: 16 } });
