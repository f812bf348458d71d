import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppLayout, CategoryPicker, SubmitButton, useSubmit } from '@/app/components';
import { LocationSelectInput, useIsLoadingChosenPlace } from '@/app/components/places';
import { useCloseFormScreens } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { appStore } from '@/app/core/store';
import { defaultState } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, FormBody, spacing } from '@/ui-kit';
import { setFavouriteDistrict } from './operations';

export function AddFavouriteDistrictScreen() {
  const formPages = useCloseFormScreens(['AddFavouriteDistrictScreen']);
  const [category, setCategory] = useState(0);
  // Starts with the place of the current search, which the user probably wants to add.
  const [place, setPlace] = useState(() => {
    const { city, direction, districtInfo } = appStore.getState().filter;
    return { city, direction, district: districtInfo };
  });
  const { city, direction, district } = place;
  const isLocating = useIsLoadingChosenPlace();

  const { submit, isPending, isSending } = useSubmit('setFavouriteDistricts', async () => {
    try {
      await setFavouriteDistrict({ category_id: category, district_id: district.district_id });
    } finally {
      // Reloads the list of districts. The user may already have gone back to it.
      queryClient.invalidateQueries({ queryKey: ['getFavouriteDistricts'] });
      formPages.end();
    }
  });

  return (
    <AppLayout headerText={strings('add')} backgroundColor={colors.GRAY_01}>
      <FormBody
        contentContainerStyle={styles.fields}
        isSending={isSending}
        footer={
          <SubmitButton
            title={strings('add')}
            disabled={!category || !district.district_id}
            loading={isPending || isLocating}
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
          onSelectCity={(selected) => setPlace((previous) => ({ ...previous, city: selected }))}
          // Clears the district, because it may not belong to the new direction (a part of the city).
          onSelectDirection={(selected) =>
            setPlace((previous) => ({
              ...previous,
              direction: selected,
              district: defaultState.districtInfo,
            }))
          }
          onSelectDistrict={(selected) =>
            setPlace((previous) => ({ ...previous, district: selected ?? defaultState.districtInfo }))
          }
        />
      </FormBody>
    </AppLayout>
  );
}

const styles = StyleSheet.create({ fields: { ...spacing.p4, gap: 16 } });
