import { useState } from 'react';
import { LocationAutoComplete, LocationChoiceInput, TarvikAutoCompleteInput } from '../autocomplete';
import { TarvikDropdown } from '../dropdown';
import type { FieldOption } from '../fields';
import { say } from './say';

export function DropdownSection() {
  const directions = [
    say('شمال', 'North'),
    say('جنوب', 'South'),
    say('شرق', 'East'),
    say('غرب', 'West'),
    say('شمال شرق', 'North east'),
    say('جنوب غرب', 'South west'),
  ];
  const cities = [say('الرياض', 'Riyadh'), say('جدة', 'Jeddah'), say('الدمام', 'Dammam')];
  const other = say('مكان آخر؟', 'Other location?');
  const [direction, setDirection] = useState<FieldOption['value']>(null);
  const [city, setCity] = useState(cities[0]);
  const [search, setSearch] = useState('');
  const found = cities.filter((name) => name.includes(search));
  return (
    <>
      <TarvikDropdown
        title={say('الواجهة', 'Direction')}
        placeholder={say('اختر الواجهة', 'Choose a direction')}
        items={directions}
        value={direction}
        onChangeValue={(option) => setDirection(option.value)}
      />
      <TarvikDropdown
        type="horizontal"
        title={say('الواجهة', 'Direction')}
        items={directions}
        errorMessage={say('اختر الواجهة', 'Choose a direction')}
      />
      <TarvikDropdown title={say('غير متاح', 'Disabled')} items={directions} value={directions[0]} disabled />
      <TarvikAutoCompleteInput
        title={say('المدينة', 'City')}
        value={city}
        items={found.map((name) => ({ label: name, value: name }))}
        onChangeText={setSearch}
        onChangeValue={(option) => setCity(option.label)}
        emptyText={say('لا توجد نتائج', 'Nothing found')}
      />
      <LocationAutoComplete
        title={say('الحي', 'District')}
        value={say('النرجس', 'Al Narjis')}
        changeLocationText={other}
        items={[]}
        loading
      />
      <LocationChoiceInput
        title={say('الموقع', 'Location')}
        value={say('الرياض، حي الياسمين', 'Riyadh, Al Yasmin')}
        changeLocationText={other}
      />
    </>
  );
}
