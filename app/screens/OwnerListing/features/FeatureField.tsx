import { useState } from 'react';
import { appConfig } from '@/app/core/config';
import type { ListingField } from '@/app/domain';
import { TarvikDropdown, TarvikSwitch, TarvikTextInput } from '@/ui-kit';

interface FeatureFieldProps {
  field: ListingField;
  value: unknown;
  onChange: (value: unknown) => void;
}

function NumericField({ title, value, onChange }: Omit<FeatureFieldProps, 'field'> & { title: string }) {
  // Keeps the input empty after the user clears it. Otherwise the missing value would show as 0.
  const [isEmptied, setIsEmptied] = useState(false);
  return (
    <TarvikTextInput
      type="horizontal"
      title={title}
      placeholder={title}
      isCurrency
      keyboardType="numeric"
      value={isEmptied ? '' : String(value ?? 0)}
      onChangeText={(digits) => {
        setIsEmptied(!digits);
        onChange(digits || null);
      }}
    />
  );
}

/** Renders the input for one of a listing's category-specific fields. */
export function FeatureField({ field, value, onChange }: FeatureFieldProps) {
  const title = field.name[appConfig.lang];
  if (field.type === 'radio') {
    return <TarvikSwitch title={title} value={Boolean(value)} onValueChange={onChange} />;
  }
  if (field.type === 'text-input') {
    return (
      <TarvikTextInput
        title={title}
        placeholder={title}
        value={String(value ?? '')}
        onChangeText={onChange}
      />
    );
  }
  if (field.type === 'text-numeric') return <NumericField {...{ title, value, onChange }} />;
  if (field.type !== 'dropdown') return null;

  const { startingValue = 0, [appConfig.lang]: labels = [] } = field.values ?? {};
  return (
    <TarvikDropdown
      type="horizontal"
      title={title}
      items={labels.map((label, index) => ({ label, value: index + startingValue }))}
      value={Number(value ?? 0)}
      onChangeValue={(option) => onChange(option.value)}
    />
  );
}
