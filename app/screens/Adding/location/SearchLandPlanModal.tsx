import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { gisServiceFind } from '@/app/api/parcels';
import { useSubmit } from '@/app/components';
import type { PlaceSearchProps } from '@/app/components/places';
import { regionAround } from '@/app/core/helpers';
import { updateShowParcelInfo } from '@/app/state';
import { strings } from '@/app/texts';
import { CustomConfirmationDialog, Loader, TarvikCheckbox, TarvikTextInput } from '@/ui-kit';
import { useDraft, useDraftValue } from '../useDraft';

const SPAN = 0.009;

type Key = 'plan' | 'parcel';
type Fault = 'field_error_required' | 'error_check_field_value';
const titles = { plan: 'plan_no', parcel: 'parcel_no' } as const;

/** Finds a plot by the numbers of its plan and its parcel. */
export function SearchLandPlanModal({ visible, onDismiss, onLocationUpdate }: PlaceSearchProps) {
  const { change } = useDraft();
  const showParcelInfo = useDraftValue((draft) => draft.show_parcel_info);
  const [numbers, setNumbers] = useState({ plan: '', parcel: '' });
  const [faults, setFaults] = useState<Partial<Record<Key, Fault>>>({});
  const parcelInput = useRef<TextInput>(null);
  const isWanted = useRef(false);

  const { submit: find, isPending } = useSubmit('gisServiceFind', async () => {
    isWanted.current = true;
    const found = await gisServiceFind(numbers).catch(() => null);
    if (!isWanted.current) return;
    const [lng, lat] = found?.polygon_center ?? [];
    if (lat === undefined || lng === undefined) {
      return setFaults({ plan: 'error_check_field_value', parcel: 'error_check_field_value' });
    }
    onLocationUpdate(regionAround({ lat, lng }, SPAN));
    close();
  });

  function close() {
    isWanted.current = false;
    setFaults({});
    onDismiss();
  }

  function select() {
    const missing = (key: Key) => (numbers[key].trim() ? undefined : 'field_error_required');
    setFaults({ plan: missing('plan'), parcel: missing('parcel') });
    if (!missing('plan') && !missing('parcel')) find();
  }

  const propsOf = (key: Key) => {
    const fault = faults[key];
    return {
      value: numbers[key],
      placeholder: strings(titles[key]),
      keyboardType: 'number-pad' as const,
      onChangeText: (text: string) => setNumbers((others) => ({ ...others, [key]: text })),
      errorMessage: fault && strings(fault),
      showErrorMessage: Boolean(fault),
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
            {...propsOf('plan')}
            title={strings('plan_no')}
            returnKeyType="next"
            onSubmitEditing={() => parcelInput.current?.focus()}
          />
          <TarvikTextInput {...propsOf('parcel')} ref={parcelInput} title={strings('parcel_no')} />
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
