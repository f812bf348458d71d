/*
 * Shows the controls for choosing: groups of buttons, options and tags, single tags, switches,
 * checkboxes and radio buttons. Some samples are tied to the state held here and change when used.
 * The groups get a fixed value or none and no change handler, so this component does not learn
 * what is picked in them.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  TarvikButtonsGroup,
  TarvikCheckbox,
  TarvikNumberOptions,
  TarvikOptionsGroup,
  TarvikRadioButton,
  TarvikSwitch,
  TarvikTag,
  TarvikTagsGroup,
} from '../choice';
import { localized } from './localized';

/**
 * The literal types let each entry pass as `selectedColor`; each is also the key of its tag.
 */
const SELECTED = ['primary', 'secondary', 'error', 'attention', 'assistant'] as const;

export function ChoiceSection() {
  const [isOn, setIsOn] = useState(true);
  const [isChecked, setIsChecked] = useState(true);
  // The index of the chosen radio button, not its label: 0 is yearly, 1 is monthly. Comparing it
  // with each button's index leaves exactly one selected.
  const [payment, setPayment] = useState(0);
  // Shared by all the coloured tags, so toggling one of them switches the others too and shows
  // every colour in the same state.
  const [tag, setTag] = useState(true);
  // The labels serve as values as well: `value` below is taken from this same array, so it matches
  // an item in either language.
  const tenants = [localized('الكل', 'All'), localized('عوائل', 'Families'), localized('عزاب', 'Singles')];
  const kinds = [
    localized('شقة', 'Apartment'),
    localized('فيلا', 'Villa'),
    localized('أرض', 'Land'),
    localized('عمارة', 'Building'),
    localized('استراحة', 'Rest house'),
    localized('مكتب', 'Office'),
    localized('محل', 'Shop'),
  ];
  const errorMessage = localized('اختر واحدًا', 'Choose one');
  return (
    <>
      <TarvikButtonsGroup
        title={localized('السكان', 'Tenants')}
        items={tenants}
        value={tenants[0]}
        togglable
      />
      <TarvikButtonsGroup items={tenants} errorMessage={errorMessage} showErrorMessage />
      <TarvikOptionsGroup title={localized('السكان', 'Tenants')} items={tenants} value={tenants[1]} />
      <TarvikOptionsGroup items={tenants} errorMessage={errorMessage} />
      <TarvikNumberOptions title={localized('الغرف', 'Rooms')} value={3} placeholder="+6" />
      <TarvikTagsGroup title={localized('النوع', 'Type')} items={kinds} value={kinds[4]} />
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {SELECTED.map((color) => (
          <TarvikTag
            key={color}
            title={localized('شريحة', 'Chip')}
            selectedColor={color}
            isSelected={tag}
            onChangeToggle={setTag}
          />
        ))}
        <TarvikTag title={localized('شريحة', 'Chip')} />
        <TarvikTag title={localized('غير متاح', 'Disabled')} type="outline" disabled />
      </View>
      <TarvikSwitch title={localized('مؤثثة', 'Furnished')} value={isOn} onValueChange={setIsOn} />
      <TarvikSwitch title={localized('غير متاح', 'Disabled')} disabled />
      <TarvikCheckbox value={isChecked} onValueChange={setIsChecked}>
        {localized('أوافق على الشروط والأحكام', 'I agree to the terms')}
      </TarvikCheckbox>
      <TarvikCheckbox disabled>{localized('غير متاح', 'Disabled')}</TarvikCheckbox>
      {[localized('سنوي', 'Yearly'), localized('شهري', 'Monthly')].map((label, index) => (
        <TarvikRadioButton key={label} value={payment === index} onValueChange={() => setPayment(index)}>
          {label}
        </TarvikRadioButton>
      ))}
    </>
  );
}
