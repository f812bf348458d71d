/*
 * Shows dropdowns and inputs with suggestions. The first dropdown and the city field work through
 * state: what they report is stored and passed back. The other samples have fixed values and no
 * handlers, to show a layout or a state such as an error, disabled or loading.
 */
import { useState } from 'react';
import { LocationAutoComplete, LocationChoiceInput, TarvikAutoCompleteInput } from '../autocomplete';
import { TarvikDropdown } from '../dropdown';
import type { FieldOption } from '../fields';
import { localized } from './localized';

export function DropdownSection() {
  const directions = [
    localized('شمال', 'North'),
    localized('جنوب', 'South'),
    localized('شرق', 'East'),
    localized('غرب', 'West'),
    localized('شمال شرق', 'North east'),
    localized('جنوب غرب', 'South west'),
  ];
  const cities = [localized('الرياض', 'Riyadh'), localized('جدة', 'Jeddah'), localized('الدمام', 'Dammam')];
  const other = localized('مكان آخر؟', 'Other location?');
  // Keeps the option's `value`, not the whole option; `null` means that no direction is chosen
  // yet.
  const [direction, setDirection] = useState<FieldOption['value']>(null);
  // `useState` reads its argument on the first render only. If the language changed later,
  // `cities` would be rebuilt but this would keep the earlier name.
  const [city, setCity] = useState(cities[0]);
  const [search, setSearch] = useState('');
  // The parent does the filtering, and the input gets only the matches. The comparison is
  // case-sensitive: "da" finds Jeddah but not Dammam.
  const matchingCities = cities.filter((name) => name.includes(search));
  return (
    <>
      <TarvikDropdown
        title={localized('الواجهة', 'Direction')}
        placeholder={localized('اختر الواجهة', 'Choose a direction')}
        items={directions}
        value={direction}
        onChangeValue={(option) => setDirection(option.value)}
      />
      <TarvikDropdown
        type="horizontal"
        title={localized('الواجهة', 'Direction')}
        items={directions}
        errorMessage={localized('اختر الواجهة', 'Choose a direction')}
      />
      <TarvikDropdown
        title={localized('غير متاح', 'Disabled')}
        items={directions}
        value={directions[0]}
        disabled
      />
      <TarvikAutoCompleteInput
        title={localized('المدينة', 'City')}
        value={city}
        items={matchingCities.map((name) => ({ label: name, value: name }))}
        onChangeText={setSearch}
        onChangeValue={(option) => setCity(option.label)}
        emptyText={localized('لا توجد نتائج', 'Nothing found')}
      />
      <LocationAutoComplete
        title={localized('الحي', 'District')}
        value={localized('النرجس', 'Al Narjis')}
        changeLocationText={other}
        items={[]}
        loading
      />
      <LocationChoiceInput
        title={localized('الموقع', 'Location')}
        value={localized('الرياض، حي الياسمين', 'Riyadh, Al Yasmin')}
        changeLocationText={other}
      />
    </>
  );
}
