import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { gisServiceFind } from '@/app/api/parcels';
import { useSubmit } from '@/app/components';
import type { PlaceSearchProps } from '@/app/components/places';
import { createRegionAround } from '@/app/core/helpers';
import { updateShowParcelInfo } from '@/app/state';
import { strings } from '@/app/texts';
import { CustomConfirmationDialog, Loader, TarvikCheckbox, TarvikTextInput } from '@/ui-kit';
import { useListingDraftAccessor, useListingDraftValue } from '../useListingDraft';

const SPAN = 0.009;

type Key = 'plan' | 'parcel';
type InputError = 'field_error_required' | 'error_check_field_value';
const titles = { plan: 'plan_no', parcel: 'parcel_no' } as const;

/** Dialog that finds a piece of land by its plan number and parcel number. */
export function SearchLandPlanModal({ visible, onDismiss, onLocationUpdate }: PlaceSearchProps) {
  const { change } = useListingDraftAccessor();
  const showParcelInfo = useListingDraftValue((draft) => draft.show_parcel_info);
  const [numbers, setNumbers] = useState({ plan: '', parcel: '' });
  const [errors, setErrors] = useState<Partial<Record<Key, InputError>>>({});
  const parcelInput = useRef<TextInput>(null);
  const isSearchActive = useRef(false);

  const { submit: find, isPending } = useSubmit('gisServiceFind', async () => {
    isSearchActive.current = true;
    const landPlan = await gisServiceFind(numbers).catch(() => null);
    if (!isSearchActive.current) return;
    const [lng, lat] = landPlan?.polygon_center ?? [];
    if (lat === undefined || lng === undefined) {
      return setErrors({ plan: 'error_check_field_value', parcel: 'error_check_field_value' });
    }
    onLocationUpdate(createRegionAround({ lat, lng }, SPAN));
    close();
  });

  function close() {
    isSearchActive.current = false;
    setErrors({});
    onDismiss();
  }

  function select() {
    const getMissingError = (key: Key) => (numbers[key].trim() ? undefined : 'field_error_required');
    setErrors({ plan: getMissingError('plan'), parcel: getMissingError('parcel') });
    if (!getMissingError('plan') && !getMissingError('parcel')) find();
  }

  const getInputProps = (key: Key) => {
    const error = errors[key];
    return {
      value: numbers[key],
      placeholder: strings(titles[key]),
      keyboardType: 'number-pad' as const,
      onChangeText: (text: string) => setNumbers((previous) => ({ ...previous, [key]: text })),
      errorMessage: error && strings(error),
      showErrorMessage: Boolean(error),
    };
  };

  return (
    <CustomConfirmationDialog
      accessibilityLabel={strings('parcel_plan_search')}
      visible={visible}
      dismissable
      onDismiss={close}
      neutralText={strings('cancel')}
      positiveText={strings('select')}
      onPositive={select}
      positiveDisabled={isPending}
      containerStyle={styles.dialog}
    >
      {isPending ? (
        <Loader />
      ) : (
        <View style={styles.fields}>
          <TarvikTextInput
            {...getInputProps('plan')}
            title={strings('plan_no')}
            returnKeyType="next"
            onSubmitEditing={() => parcelInput.current?.focus()}
          />
          <TarvikTextInput {...getInputProps('parcel')} ref={parcelInput} title={strings('parcel_no')} />
          <TarvikCheckbox
            value={showParcelInfo}
            onValueChange={(chosen) => change(updateShowParcelInfo({ showParcelInfo: chosen }))}
          >
            {strings('show_chart_info_in_ads')}
          </TarvikCheckbox>
        </View>
      )}
    </CustomConfirmationDialog>
  );
}

const styles = StyleSheet.create({ dialog: { width: 300 }, fields: { gap: 16 } });
