import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useConfigurations } from '@/app/api/info';
import { AppLayout, SubmitButton, useOrder } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { asList, readNumber } from '@/app/core/helpers';
import { useAppNavigation, useIsCurrentScreen } from '@/app/core/navigation';
import { showFailure } from '@/app/core/request';
import { strings } from '@/app/texts';
import {
  FormBody,
  showDialog,
  spacing,
  TarvikButtonsGroup,
  TarvikDropdown,
  TarvikTextArea,
  TarvikTextInput,
  toast,
} from '@/ui-kit';
import { type NewPrivateListing, submitPrivateListing, submitPrivateListingAgreement } from './operations';

const NONE = 0;
const empty = {
  type: 'commercial' as NewPrivateListing['type'],
  category: NONE,
  deed_id: '',
  price: '',
  duration_in_months: -1,
  content: '',
};
type Entry = typeof empty;

interface Fault {
  field: 'category' | 'deed_id' | 'price';
  text: string;
}

function findFault(entry: Entry, startingPrice: number): Fault | undefined {
  if (entry.category === NONE) return { field: 'category', text: strings('category_required') };
  if (!entry.deed_id.trim()) return { field: 'deed_id', text: strings('deed_required') };
  const price = readNumber(entry.price);
  if (price !== undefined && Math.trunc(price) >= startingPrice) return undefined;
  return { field: 'price', text: strings('min_private_listing_price_error', { minPrice: startingPrice }) };
}

export function AddPrivateListingFormScreen() {
  const { navigate } = useAppNavigation();
  const isCurrentScreen = useIsCurrentScreen();
  const { privateListingsConfig } = useConfigurations();
  const [entry, setEntry] = useState(empty);
  const [fault, setFault] = useState<Fault>();
  const typed = useRef(entry);
  typed.current = entry;
  const categories = asList(privateListingsConfig?.categories);
  const durations = asList(privateListingsConfig?.duration_options);

  const submission = useOrder('submitPrivateListing', async (listing: NewPrivateListing) => {
    const thanks = await submitPrivateListing(listing);
    if (!thanks) return showFailure(strings('error_something_wrong'));
    toast({ type: 'success', body: thanks });
    if (isCurrentScreen()) navigate('PrivateListingListScreen');
  });
  const agreement = useOrder('submitPrivateListingAgreement', async (agreed: Entry) => {
    const listing = { ...agreed, price: readNumber(agreed.price) };
    const message = await submitPrivateListingAgreement(listing);
    if (!message) return showFailure(strings('error_something_wrong'));
    // Nobody agrees to what has been corrected meanwhile.
    if (!isCurrentScreen() || typed.current !== agreed) return;
    showDialog({
      title: strings('tarvik'),
      message,
      cancelable: true,
      buttons: {
        neutral: { text: strings('cancel') },
        positive: { text: strings('agree'), onPress: () => submission.order(listing) },
      },
    });
  });

  const change = (part: Partial<Entry>) => {
    setEntry((before) => ({ ...before, ...part }));
    if (fault && part[fault.field]) setFault(undefined);
  };
  const errorOf = (field: Fault['field']) => (fault?.field === field ? fault.text : undefined);

  function submit() {
    const chosen = categories.find(({ id }) => id === entry.category);
    const found = findFault(entry, chosen?.starting_price ?? 0);
    setFault(found);
    if (!found) agreement.order(entry);
  }

  return (
    <AppLayout headerText={strings('add_private_listing')}>
      {privateListingsConfig && (
        <FormBody
          contentContainerStyle={styles.fields}
          bar={
            <SubmitButton
              title={strings('submit')}
              loading={agreement.isPending || submission.isPending}
              onPress={submit}
            />
          }
        >
          <TarvikButtonsGroup
            title={strings('property_type')}
            items={(['commercial', 'residential'] as const).map((value) => ({
              value,
              label: strings(value),
            }))}
            value={entry.type}
            onChangeSelection={({ value }) => change({ type: value as Entry['type'] })}
          />
          <TarvikDropdown
            title={strings('category')}
            confirmText={strings('ok')}
            items={[
              { value: NONE, label: strings('choose_category') },
              ...categories.map(({ id, ...names }) => ({
                value: id,
                label: names[`name_${appConfig.lang}`] ?? '',
              })),
            ]}
            value={entry.category}
            onChangeValue={({ value }) => change({ category: Number(value) })}
            errorMessage={errorOf('category')}
          />
          <TarvikTextInput
            title={strings('deed_code')}
            keyboardType="numeric"
            value={entry.deed_id}
            onChangeText={(deed_id) => change({ deed_id })}
            errorMessage={errorOf('deed_id')}
          />
          <TarvikTextInput
            title={strings('price')}
            keyboardType="numeric"
            value={entry.price}
            onChangeText={(price) => change({ price })}
            errorMessage={errorOf('price')}
          />
          <TarvikButtonsGroup
            title={strings('duration_in_months')}
            items={durations.map((value) => ({ value, label: String(value) }))}
            value={entry.duration_in_months}
            onChangeSelection={({ value }) => change({ duration_in_months: Number(value) })}
          />
          <TarvikTextArea
            title={strings('additional_information')}
            value={entry.content}
            onChangeText={(content) => change({ content })}
          />
        </FormBody>
      )}
    </AppLayout>
  );
}

const styles = StyleSheet.create({ fields: { ...spacing.p4, gap: 16 } });
