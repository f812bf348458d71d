import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { AddingListingLayout, useListingDraftAccessor, useListingDraftValue } from '@/app/screens/Adding';
import { REGA_ADDING_STEPS } from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikTextInput } from '@/ui-kit';
import { useCreateLicensedListingAndOpenEditor } from './useCreateLicensedListingAndOpenEditor';

export function AddRegaPriceScreen() {
  const draft = useListingDraftAccessor();
  const { price, content } = useListingDraftValue((values) => values);
  const { create, isPending } = useCreateLicensedListingAndOpenEditor();
  const descriptionInput = useRef<TextInput>(null);

  return (
    <AddingListingLayout
      headerText={strings('add_listing')}
      progress={{ currentPage: 5, totalPages: REGA_ADDING_STEPS }}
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
          onChangeText={(text) => draft.set({ price: text })}
          returnKeyType="next"
          onSubmitEditing={() => descriptionInput.current?.focus()}
        />
        <TarvikTextInput
          ref={descriptionInput}
          title={strings('description')}
          placeholder={strings('description')}
          multiline
          value={String(content ?? '')}
          onChangeText={(text) => draft.set({ content: text })}
        />
      </View>
    </AddingListingLayout>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
