import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { AddingListingLayout } from '@/app/screens/Adding';
import { REGA_ADDING_STEPS, updateFieldValue } from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikTextInput } from '@/ui-kit';
import { useCreateLicensedListing } from './useCreateLicensedListing';

export function AddRegaPriceScreen() {
  const { goBack } = useAppNavigation();
  const dispatch = useAppDispatch();
  const { price, content } = useAppSelector((state) => state.newListing);
  const { create, isPending } = useCreateLicensedListing();
  const description = useRef<TextInput>(null);
  const change = (field: string) => (value: string) => dispatch(updateFieldValue({ field, value }));

  return (
    <AddingListingLayout
      headerText={strings('add_listing')}
      progress={{ currentPage: 5, totalPages: REGA_ADDING_STEPS }}
      onPrev={goBack}
      isScreenLoading={isPending}
      onNext={price ? create : undefined}
    >
      <View style={styles.fields}>
        <TarvikTextInput
          title={strings('price')}
          placeholder={strings('price')}
          valueLabel={strings('sar')}
          keyboardType="numeric"
          isCurrency
          value={String(price ?? '')}
          onChangeText={change('price')}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => description.current?.focus()}
        />
        <TarvikTextInput
          ref={description}
          title={strings('description')}
          placeholder={strings('description')}
          multiline
          value={String(content ?? '')}
          onChangeText={change('content')}
        />
      </View>
    </AddingListingLayout>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
