import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { gisServiceFind } from '@/app/api/parcels';
import { FormTextInput, required, useForm } from '@/app/components/form';
import type { PlaceSearchProps } from '@/app/components/places';
import { createRegionAround } from '@/app/core/helpers';
import { updateShowParcelInfo } from '@/app/state';
import { strings } from '@/app/texts';
import { CustomConfirmationDialog, Loader, TarvikCheckbox } from '@/ui-kit';
import { useListingDraftAccessor, useListingDraftValue } from '../useListingDraft';

const SPAN = 0.009;

/** Dialog that finds a piece of land by its plan number and parcel number. */
export function SearchLandPlanModal({ visible, onDismiss, onLocationUpdate }: PlaceSearchProps) {
  const { change } = useListingDraftAccessor();
  const showParcelInfo = useListingDraftValue((draft) => draft.show_parcel_info);
  const isSearchActive = useRef(false);

  const form = useForm({
    key: 'gisServiceFind',
    defaultValues: { plan: '', parcel: '' },
    reValidateMode: 'onSubmit',
    submit: async (numbers) => {
      isSearchActive.current = true;
      const landPlan = await gisServiceFind(numbers).catch(() => null);
      if (!isSearchActive.current) return;
      const [lng, lat] = landPlan?.polygon_center ?? [];
      if (lat === undefined || lng === undefined) {
        const error = { message: strings('error_check_field_value') };
        form.setError('plan', error);
        form.setError('parcel', error);
        return;
      }
      onLocationUpdate(createRegionAround({ lat, lng }, SPAN));
      close();
    },
  });

  function close() {
    isSearchActive.current = false;
    form.clearErrors();
    onDismiss();
  }

  const field = { form, keyboardType: 'number-pad', check: required } as const;
  return (
    <CustomConfirmationDialog
      accessibilityLabel={strings('parcel_plan_search')}
      visible={visible}
      dismissable
      onDismiss={close}
      neutralText={strings('cancel')}
      positiveText={strings('select')}
      onPositive={form.submit}
      positiveDisabled={form.isBusy}
      containerStyle={styles.dialog}
    >
      {form.isBusy ? (
        <Loader />
      ) : (
        <View style={styles.fields}>
          <FormTextInput {...field} name="plan" title={strings('plan_no')} placeholder={strings('plan_no')} />
          <FormTextInput
            {...field}
            name="parcel"
            title={strings('parcel_no')}
            placeholder={strings('parcel_no')}
          />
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
