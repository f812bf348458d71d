import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { FieldAnchor, type FieldRegistry } from '@/app/components/form';
import { appConfig } from '@/app/core/config';
import { isDailyRentCategories } from '@/app/core/helpers';
import { type ListingField, rentPeriods } from '@/app/domain';
import { strings } from '@/app/texts';
import { TarvikButtonsGroup, TarvikTextInput } from '@/ui-kit';
import { CommissionFields } from './CommissionFields';
import { calculateLinkedPrices } from './calculateLinkedPrices';
import { InstallmentFields } from './InstallmentFields';
import { useEditableListingDraft } from './useDraftFields';
import type { DraftErrors } from './validateListingDraft';

const { MONTHLY, YEARLY } = rentPeriods;

interface EntrySecondFieldsProps {
  fields: ListingField[];
  errors: DraftErrors;
  fieldRegistry: FieldRegistry;
}

function getPriceTitle(category: number, period: unknown) {
  if (isDailyRentCategories(category)) return strings('daily_price');
  if (period === YEARLY) return strings('yearly_price');
  return strings(period === MONTHLY ? 'monthly_price' : 'price');
}

/** Shows the inputs for a listing's area, prices, installments, commission, and description. */
export function EntrySecondFields({ fields, errors, fieldRegistry }: EntrySecondFieldsProps) {
  const { draft, set } = useEditableListingDraft();
  const inputs = {
    area: useRef<TextInput>(null),
    price: useRef<TextInput>(null),
    meter_price: useRef<TextInput>(null),
    content: useRef<TextInput>(null),
  };
  const findField = (id: string) => fields.find((field) => field.id === id);
  const hasPeriod = Boolean(findField('rent_period'));
  const period = hasPeriod ? (draft.rent_period ?? YEARLY) : undefined;

  const renderAmountInput = (id: 'area' | 'price' | 'meter_price', title: string, unit: string) => {
    const field = findField(id);
    if (!field) return null;
    return (
      <FieldAnchor registry={fieldRegistry} name={id} input={inputs[id]}>
        <TarvikTextInput
          ref={inputs[id]}
          type="horizontal"
          title={title}
          placeholder={field.placeholder?.[appConfig.lang]}
          valueLabel={unit}
          keyboardType="numeric"
          isCurrency
          value={String(draft[id] ?? '')}
          onChangeText={(text) => set(calculateLinkedPrices(draft, id, text))}
          errorMessage={errors[id]?.message}
          showErrorMessage={Boolean(errors[id])}
          returnKeyType="next"
          onSubmitEditing={() => fieldRegistry.focusNext(id)}
        />
      </FieldAnchor>
    );
  };
  const getFieldName = (id: string) => findField(id)?.name[appConfig.lang] ?? '';
  const content = findField('content');

  return (
    <View style={styles.fields}>
      {renderAmountInput('area', getFieldName('area'), `(${strings('m2')})`)}
      {hasPeriod && (
        <TarvikButtonsGroup
          title={strings('rent_period')}
          items={[
            { label: strings('annually'), value: YEARLY },
            { label: strings('monthly2'), value: MONTHLY },
          ]}
          value={period as number}
          onChangeSelection={({ value }) => set({ rent_period: value })}
        />
      )}
      {renderAmountInput('price', getPriceTitle(draft.category, period), strings('sar'))}
      {renderAmountInput('meter_price', getFieldName('meter_price'), strings('sar'))}
      {period === YEARLY && <InstallmentFields errors={errors} fieldRegistry={fieldRegistry} />}
      {draft.category < 100 && <CommissionFields errors={errors} fieldRegistry={fieldRegistry} />}
      {content && (
        <FieldAnchor registry={fieldRegistry} name="content" input={inputs.content}>
          <TarvikTextInput
            ref={inputs.content}
            title={getFieldName('content')}
            placeholder={content.placeholder?.[appConfig.lang]}
            multiline
            value={String(draft.content ?? '')}
            onChangeText={(text) => set({ content: text })}
            errorMessage={errors.content?.message}
          />
        </FieldAnchor>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
