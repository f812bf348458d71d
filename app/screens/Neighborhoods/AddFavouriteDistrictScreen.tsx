import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppLayout, CategoryPicker, SubmitButton, useSubmit } from '@/app/components';
import { LocationSelectInput } from '@/app/components/places';
import { useFormPages } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { appStore } from '@/app/core/store';
import { defaultState } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, FormBody, spacing } from '@/ui-kit';
import { setFavouriteDistrict } from './operations';

export function AddFavouriteDistrictScreen() {
  const formPages = useFormPages(['AddFavouriteDistrictScreen']);
  const [category, setCategory] = useState(0);
  // Whoever searches a district is likely to want that one.
  const [place, setPlace] = useState(() => {
    const { city, direction, districtInfo } = appStore.getState().filter;
    return { city, direction, district: districtInfo };
  });
  const { city, direction, district } = place;

  const { submit, isPending, isSending } = useSubmit('setFavouriteDistricts', async () => {
    try {
      await setFavouriteDistrict({ category_id: category, district_id: district.district_id });
    } finally {
      // The list shows what the office has, also to whoever has gone back to it before.
      queryClient.invalidateQueries({ queryKey: ['getFavouriteDistricts'] });
      formPages.end();
    }
  });

  return (
    <AppLayout headerText={strings('add')} backgroundColor={colors.GRAY_01}>
      <FormBody
        contentContainerStyle={styles.fields}
        isSending={isSending}
        bar={
          <SubmitButton
            title={strings('add')}
            disabled={!category || !district.district_id}
            loading={isPending}
            onPress={() => submit()}
          />
        }
      >
        <CategoryPicker
          showLabel={false}
          withAll={false}
          selectedCategory={category}
          onChange={setCategory}
        />
        <LocationSelectInput
          city={city}
          direction={direction}
          district={district}
          onSelectCity={(chosen) => setPlace((before) => ({ ...before, city: chosen }))}
          // The district of before may lie elsewhere.
          onSelectDirection={(chosen) =>
            setPlace((before) => ({ ...before, direction: chosen, district: defaultState.districtInfo }))
          }
          onSelectDistrict={(chosen) =>
            setPlace((before) => ({ ...before, district: chosen ?? defaultState.districtInfo }))
          }
        />
      </FormBody>
    </AppLayout>
  );
}

const styles = StyleSheet.create({ fields: { ...spacing.p4, gap: 16 } });
