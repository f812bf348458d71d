import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { gisServiceFind } from '@/app/api/parcels';
import { useAppNavigation } from '@/app/core/navigation';
import { isFinalFailure } from '@/app/core/request';
import { strings } from '@/app/texts';
import { TarvikButton, TarvikTextInput, TarvikToast } from '@/ui-kit';

export function PlanFilters() {
  const { navigate } = useAppNavigation();
  const [plan, setPlan] = useState('');
  const [parcel, setParcel] = useState('');
  const [error, setError] = useState('');
  const { mutate, isPending } = useMutation({ mutationKey: ['gisServiceFind'], mutationFn: gisServiceFind });
  const fields = {
    keyboardType: 'number-pad',
    showErrorMessage: Boolean(error),
  } as const;

  const showError = () => setError(strings('error_check_field_value'));
  const search = () =>
    mutate(
      { plan, parcel },
      {
        onError: (error) => isFinalFailure(error) && showError(),
        onSuccess: (parcelFound) =>
          parcelFound
            ? navigate('LandSearchScreen', { planNumber: plan, parcelNumber: parcel })
            : showError(),
      },
    );

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <TarvikTextInput title={strings('plan_no')} value={plan} onChangeText={setPlan} {...fields} />
      <TarvikTextInput title={strings('parcel_no')} value={parcel} onChangeText={setParcel} {...fields} />
      {error ? <TarvikToast type="tarvikError" title={error} /> : null}
      <TarvikButton
        title={strings('search')}
        disabled={!plan || !parcel}
        loading={isPending}
        onPress={search}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { padding: 16, gap: 12 } });
