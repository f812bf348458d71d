import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { FieldSpot, type FieldSpots } from '@/app/components/form';
import { appConfig } from '@/app/core/config';
import { isDailyRentCategories } from '@/app/core/helpers';
import { type ListingField, rentPeriods } from '@/app/domain';
import { strings } from '@/app/texts';
import { TarvikButtonsGroup, TarvikTextInput } from '@/ui-kit';
import { Commission } from './Commission';
import type { DraftErrors } from './checkDraft';
import { Installments } from './Installments';
import { linkPrices } from './linkedPrices';
import { useDraftValues } from './useDraftFields';

const { MONTHLY, YEARLY } = rentPeriods;

interface EntrySecondFieldsProps {
  fields: ListingField[];
  errors: DraftErrors;
  spots: FieldSpots;
}

function priceTitle(category: number, period: unknown) {
  if (isDailyRentCategories(category)) return strings('daily_price');
  if (period === YEARLY) return strings('yearly_price');
  return strings(period === MONTHLY ? 'monthly_price' : 'price');
}

/** Area, prices, what else is due, and the description. */
export function EntrySecondFields({ fields, errors, spots }: EntrySecondFieldsProps) {
  const { draft, change } = useDraftValues();
  const inputs = useRef<Record<string, TextInput | null>>({});
  const find = (id: string) => fields.find((field) => field.id === id);
  const hasPeriod = Boolean(find('rent_period'));
  const period = hasPeriod ? (draft.rent_period ?? YEARLY) : undefined;

  const goTo = (...ids: string[]) => inputs.current[ids.find((id) => inputs.current[id]) ?? '']?.focus();

  const amount = (id: 'area' | 'price' | 'meter_price', title: string, unit: string, next: string[]) => {
    const field = find(id);
    if (!field) return null;
    return (
      <FieldSpot spots={spots} name={id}>
        <TarvikTextInput
          ref={(input) => {
            inputs.current[id] = input;
          }}
          type="horizontal"
          title={title}
          placeholder={field.placeholder?.[appConfig.lang]}
          valueLabel={unit}
          keyboardType="numeric"
          isCurrency
          value={String(draft[id] ?? '')}
          onChangeText={(text) => change(linkPrices(draft, id, text))}
          errorMessage={errors[id]?.message}
          showErrorMessage={Boolean(errors[id])}
          returnKeyType={next.some(find) ? 'next' : 'done'}
          onSubmitEditing={() => goTo(...next)}
        />
      </FieldSpot>
    );
  };
  const nameOf = (id: string) => find(id)?.name[appConfig.lang] ?? '';
  const content = find('content');

  return (
    <View style={styles.fields}>
      {amount('area', nameOf('area'), `(${strings('m2')})`, ['price'])}
      {hasPeriod && (
        <TarvikButtonsGroup
          title={strings('rent_period')}
          items={[
            { label: strings('annually'), value: YEARLY },
            { label: strings('monthly2'), value: MONTHLY },
          ]}
          value={period as number}
          onChangeSelection={({ value }) => change({ rent_period: value })}
        />
      )}
      {amount('price', priceTitle(draft.category, period), strings('sar'), ['meter_price', 'content'])}
      {amount('meter_price', nameOf('meter_price'), strings('sar'), ['content'])}
      {period === YEARLY && <Installments errors={errors} spots={spots} />}
      {draft.category < 100 && <Commission errors={errors} spots={spots} />}
      {content && (
        <FieldSpot spots={spots} name="content">
          <TarvikTextInput
            ref={(input) => {
              inputs.current.content = input;
            }}
            title={nameOf('content')}
            placeholder={content.placeholder?.[appConfig.lang]}
            multiline
            value={String(draft.content ?? '')}
            onChangeText={(text) => change({ content: text })}
            errorMessage={errors.content?.message}
          />
        </FieldSpot>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
