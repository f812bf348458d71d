import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldAnchor, type FieldRegistry } from '@/app/components/form';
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
import { useEditableListingDraft } from './useDraftFields';
import type { DraftErrors } from './validateListingDraft';

interface EntryFieldProps {
  field: ListingField;
  value: unknown;
  set: ReturnType<typeof useEditableListingDraft>['set'];
  errorMessage?: string;
}

function getFieldOptions({ id, type, values }: ListingField) {
  const labels = values?.[appConfig.lang] ?? [];
  // Skip the first label of a 'taps' field: it describes the state in which no option is selected.
  if (type === 'taps') {
    return labels.slice(1).map((label, index) => ({ label, value: id === 'family' ? index : index + 1 }));
  }
  return labels.map((label, index) => ({ label, value: index + (values?.startingValue ?? 0) }));
}

const groups = { tags: TarvikTagsGroup, options: TarvikOptionsGroup };

const EntryField = memo(function EntryField({ field, value, set, errorMessage }: EntryFieldProps) {
  const onChange = (newValue: unknown) => set({ [field.id]: newValue });
  const { type, range } = field;
  const shared = { title: field.name[appConfig.lang], errorMessage, showErrorMessage: Boolean(errorMessage) };
  const number = Number(value ?? 0);
  const items = getFieldOptions(field);
  // For numbers above the last option, the last option is selected.
  const selectedValue = Math.min(number, items.at(-1)?.value ?? number);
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
          value={selectedValue}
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
          value={selectedValue}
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
  fieldRegistry: FieldRegistry;
}

/** Shows the inputs for a listing's features. */
export function EntryFirstFields({ fields, errors, fieldRegistry }: EntryFieldsProps) {
  const { draft, set } = useEditableListingDraft();
  return (
    <View style={styles.fields}>
      {fields.map((field) => (
        <FieldAnchor key={field.id} registry={fieldRegistry} name={field.id} style={styles.field}>
          <EntryField
            field={field}
            value={draft[field.id]}
            set={set}
            errorMessage={errors[field.id]?.message}
          />
        </FieldAnchor>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 12 },
  field: { ...rounded.md, padding: 12, backgroundColor: 'white' },
});
