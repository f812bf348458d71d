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
import { say } from './say';

const SELECTED = ['primary', 'secondary', 'error', 'attention', 'assistant'] as const;

export function ChoiceSection() {
  const [isOn, setIsOn] = useState(true);
  const [isChecked, setIsChecked] = useState(true);
  const [payment, setPayment] = useState(0);
  const [tag, setTag] = useState(true);
  const tenants = [say('الكل', 'All'), say('عوائل', 'Families'), say('عزاب', 'Singles')];
  const kinds = [
    say('شقة', 'Apartment'),
    say('فيلا', 'Villa'),
    say('أرض', 'Land'),
    say('عمارة', 'Building'),
    say('استراحة', 'Rest house'),
    say('مكتب', 'Office'),
    say('محل', 'Shop'),
  ];
  const wrong = say('اختر واحدًا', 'Choose one');
  return (
    <>
      <TarvikButtonsGroup title={say('السكان', 'Tenants')} items={tenants} value={tenants[0]} togglable />
      <TarvikButtonsGroup items={tenants} errorMessage={wrong} showErrorMessage />
      <TarvikOptionsGroup title={say('السكان', 'Tenants')} items={tenants} value={tenants[1]} />
      <TarvikOptionsGroup items={tenants} errorMessage={wrong} />
      <TarvikNumberOptions title={say('الغرف', 'Rooms')} value={3} placeholder="+6" />
      <TarvikTagsGroup title={say('النوع', 'Type')} items={kinds} value={kinds[4]} />
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {SELECTED.map((color) => (
          <TarvikTag
            key={color}
            title={say('شريحة', 'Chip')}
            selectedColor={color}
            isSelected={tag}
            onChangeToggle={setTag}
          />
        ))}
        <TarvikTag title={say('شريحة', 'Chip')} />
        <TarvikTag title={say('غير متاح', 'Disabled')} type="outline" disabled />
      </View>
      <TarvikSwitch title={say('مؤثثة', 'Furnished')} value={isOn} onValueChange={setIsOn} />
      <TarvikSwitch title={say('غير متاح', 'Disabled')} disabled />
      <TarvikCheckbox value={isChecked} onValueChange={setIsChecked}>
        {say('أوافق على الشروط والأحكام', 'I agree to the terms')}
      </TarvikCheckbox>
      <TarvikCheckbox disabled>{say('غير متاح', 'Disabled')}</TarvikCheckbox>
      {[say('سنوي', 'Yearly'), say('شهري', 'Monthly')].map((label, index) => (
        <TarvikRadioButton key={label} value={payment === index} onValueChange={() => setPayment(index)}>
          {label}
        </TarvikRadioButton>
      ))}
    </>
  );
}
