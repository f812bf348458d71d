import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { getBoostingOptions } from '@/app/api/listing';
import { MissingRows, requestOf } from '@/app/components/lists';
import { type ModalParams, navigate } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import { closeGlobalModal, useUser } from '@/app/state';
import { type BoostingOption, BoostOptionCard } from './BoostOptionCard';

export function BoostListingModal({ listingId, category }: Partial<ModalParams<'boost-listing'>>) {
  const dispatch = useAppDispatch();
  const userId = useUser().user?.user_id;
  const query = useQuery({
    queryKey: ['getBoostingOptions', category, userId],
    queryFn: () => getBoostingOptions(category ?? 0),
    enabled: Boolean(category),
  });
  if (!listingId) return null;

  function choose({ text, option, price }: BoostingOption) {
    // Before the modal closes: that empties its params.
    const type_id = `boost_${option}_${listingId}`;
    dispatch(closeGlobalModal());
    requestAnimationFrame(() =>
      navigate('PaymentMethodScreen', { isOldMethod: true, pkg: { name: text, type_id, value: price } }),
    );
  }

  return (
    <View style={styles.options}>
      {query.data?.map((option, index) => (
        <BoostOptionCard
          key={option.option}
          option={option}
          position={index}
          onPress={() => choose(option)}
        />
      )) ?? <MissingRows request={requestOf(query)} />}
    </View>
  );
}

const styles = StyleSheet.create({ options: { gap: 12, padding: 16 } });
