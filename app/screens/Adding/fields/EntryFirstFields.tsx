import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldSpot, type FieldSpots } from '@/app/components/form';
import { appConfig } from '@/app/core/config';
import type { ListingField } from '@/app/domain';
import {
  rounded,
  TarvikButtonsGroup,
  TarvikDropdown,
  TarvikOptionsGroup,
  TarvikSlider,
  TarvikSwitch,
  TarvikTagsGroup,
} from '@/ui-kit';
import type { DraftErrors } from './checkDraft';
import { useDraftValues } from './useDraftFields';

interface EntryFieldProps {
  field: ListingField;
  value: unknown;
  change: ReturnType<typeof useDraftValues>['change'];
  errorMessage?: string;
}

function optionsOf({ id, type, values }: ListingField) {
  const labels = values?.[appConfig.lang] ?? [];
  // The first label of a tap only names the state in which none is pressed.
  if (type === 'taps') {
    return labels.slice(1).map((label, index) => ({ label, value: id === 'family' ? index : index + 1 }));
  }
  return labels.map((label, index) => ({ label, value: index + (values?.startingValue ?? 0) }));
}

const groups = { tags: TarvikTagsGroup, options: TarvikOptionsGroup };

const EntryField = memo(function EntryField({ field, value, change, errorMessage }: EntryFieldProps) {
  const onChange = (next: unknown) => change({ [field.id]: next });
  const { type, range } = field;
  const shared = { title: field.name[appConfig.lang], errorMessage, showErrorMessage: Boolean(errorMessage) };
  const number = Number(value ?? 0);
  const items = optionsOf(field);
  // The last choice stands for all above it, too.
  const choice = Math.min(number, items.at(-1)?.value ?? number);
  switch (type) {
    case 'slider':
      return (
        <TarvikSlider
          {...shared}
          value={number}
          minValue={range?.min ?? 0}
          maxValue={range?.max ?? 10}
          step={1}
          onChangeValue={onChange}
        />
      );
    case 'dropdown':
      return (
        <TarvikDropdown
          {...shared}
          type="horizontal"
          items={items}
          value={choice}
          onChangeValue={(option) => onChange(option.value)}
        />
      );
    case 'taps':
      return (
        <TarvikButtonsGroup
          {...shared}
          title={undefined}
          togglable
          items={items}
          value={value as number | null | undefined}
          onChangeSelection={(option) => onChange(option.value)}
        />
      );
    case 'radio':
      return <TarvikSwitch {...shared} value={Boolean(value)} onValueChange={onChange} />;
    case 'tags':
    case 'options': {
      const Group = groups[type];
      return (
        <Group
          {...shared}
          items={items}
          value={choice}
          onChangeSelection={(option) => onChange(option.value)}
        />
      );
    }
    default:
      return null;
  }
});

interface EntryFieldsProps {
  fields: ListingField[];
  errors: DraftErrors;
  spots: FieldSpots;
}

/** The features of a home. */
export function EntryFirstFields({ fields, errors, spots }: EntryFieldsProps) {
  const { draft, change } = useDraftValues();
  return (
    <View style={styles.fields}>
      {fields.map((field) => (
        <FieldSpot key={field.id} spots={spots} name={field.id} style={styles.field}>
          <EntryField
            field={field}
            value={draft[field.id]}
            change={change}
            errorMessage={errors[field.id]?.message}
          />
        </FieldSpot>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 12 },
  field: { ...rounded.md, padding: 12, backgroundColor: 'white' },
});
