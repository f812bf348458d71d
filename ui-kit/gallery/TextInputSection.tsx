import Mail from 'lucide-react-native/icons/mail';
import { useState } from 'react';
import { NumberRangeTextInput, TarvikTextArea, TarvikTextInput } from '../text-input';
import { say } from './say';

const CARD = [/\d/, /\d/, /\d/, /\d/, ' ', /\d/, /\d/, /\d/, /\d/, ' ', /\d/, /\d/, /\d/, /\d/];

export function TextInputSection() {
  const [name, setName] = useState('');
  const [price, setPrice] = useState('1234567');
  const [phone, setPhone] = useState('501234567');
  const [card, setCard] = useState('456789012345');
  const required = say('هذا الحقل مطلوب', 'This field is required');
  return (
    <>
      <TarvikTextInput
        title={say('الاسم', 'Name')}
        placeholder={say('اكتب اسمك', 'Type your name')}
        value={name}
        onChangeText={setName}
      />
      <TarvikTextInput
        title={say('السعر', 'Price')}
        isCurrency
        keyboardType="numeric"
        valueLabel={say('ريال', 'SAR')}
        value={price}
        onChangeText={setPrice}
      />
      <TarvikTextInput
        title={say('رقم الجوال', 'Mobile number')}
        prefixLabel="+966"
        localeIndependentLabel
        keyboardType="phone-pad"
        value={phone}
        onChangeText={setPhone}
      />
      <TarvikTextInput
        title={say('رقم البطاقة', 'Card number')}
        mask={CARD}
        keyboardType="number-pad"
        value={card}
        onChangeText={setCard}
      />
      <TarvikTextInput
        title={say('البريد الإلكتروني', 'Email')}
        icon={Mail}
        placeholder="name@example.com"
        errorMessage={required}
        endIcon={{ icon: Mail }}
      />
      <TarvikTextInput
        type="horizontal"
        title={say('عدد الغرف', 'Rooms')}
        value="3"
        errorMessage={say('الحد الأقصى غرفتان', 'Two at most')}
      />
      <TarvikTextInput title={say('غير متاح', 'Disabled')} value={say('الرياض', 'Riyadh')} disabled />
      <TarvikTextArea
        title={say('الوصف', 'Description')}
        numberOfLines={3}
        placeholder={say('صف العقار', 'Describe the property')}
      />
      <NumberRangeTextInput
        title={say('المساحة', 'Area')}
        minValue={100}
        minPlaceholder={say('من', 'From')}
        maxPlaceholder={say('إلى', 'To')}
      />
    </>
  );
}
