import Mail from 'lucide-react-native/icons/mail';
import { useState } from 'react';
import { NumberRangeTextInput, TarvikTextArea, TarvikTextInput } from '../text-input';
import { localized } from './localized';

const CARD = [/\d/, /\d/, /\d/, /\d/, ' ', /\d/, /\d/, /\d/, /\d/, ' ', /\d/, /\d/, /\d/, /\d/];

export function TextInputSection() {
  const [name, setName] = useState('');
  const [price, setPrice] = useState('1234567');
  const [phone, setPhone] = useState('501234567');
  const [card, setCard] = useState('456789012345');
  const required = localized('هذا الحقل مطلوب', 'This field is required');
  return (
    <>
      <TarvikTextInput
        title={localized('الاسم', 'Name')}
        placeholder={localized('اكتب اسمك', 'Type your name')}
        value={name}
        onChangeText={setName}
      />
      <TarvikTextInput
        title={localized('السعر', 'Price')}
        isCurrency
        keyboardType="numeric"
        valueLabel={localized('ريال', 'SAR')}
        value={price}
        onChangeText={setPrice}
      />
      <TarvikTextInput
        title={localized('رقم الجوال', 'Mobile number')}
        prefixLabel="+966"
        localeIndependentLabel
        keyboardType="phone-pad"
        value={phone}
        onChangeText={setPhone}
      />
      <TarvikTextInput
        title={localized('رقم البطاقة', 'Card number')}
        mask={CARD}
        keyboardType="number-pad"
        value={card}
        onChangeText={setCard}
      />
      <TarvikTextInput
        title={localized('البريد الإلكتروني', 'Email')}
        icon={Mail}
        placeholder="name@example.com"
        errorMessage={required}
        endIcon={{ icon: Mail }}
      />
      <TarvikTextInput
        type="horizontal"
        title={localized('عدد الغرف', 'Rooms')}
        value="3"
        errorMessage={localized('الحد الأقصى غرفتان', 'Two at most')}
      />
      <TarvikTextInput
        title={localized('غير متاح', 'Disabled')}
        value={localized('الرياض', 'Riyadh')}
        disabled
      />
      <TarvikTextArea
        title={localized('الوصف', 'Description')}
        numberOfLines={3}
        placeholder={localized('صف العقار', 'Describe the property')}
      />
      <NumberRangeTextInput
        title={localized('المساحة', 'Area')}
        minValue={100}
        minPlaceholder={localized('من', 'From')}
        maxPlaceholder={localized('إلى', 'To')}
      />
    </>
  );
}
