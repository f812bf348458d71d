import { useState } from 'react';
import { TarvikNumberInput } from '../number-input';
import { TarvikSlider } from '../slider';
import { localized } from './localized';

export function NumberSection() {
  const [age, setAge] = useState(60);
  return (
    <>
      <TarvikNumberInput title={localized('عدد الأدوار', 'Floors')} minValue={1} maxValue={5} />
      <TarvikNumberInput value={12} valueLabel={localized('إعلان', 'ads')} />
      <TarvikNumberInput title={localized('غير متاح', 'Disabled')} value={2} disabled />
      <TarvikSlider
        title={localized('عمر العقار', 'Property age')}
        value={age}
        maxValue={200}
        onChangeValue={setAge}
      />
      <TarvikSlider
        title={localized('غير متاح', 'Disabled')}
        value={20}
        maxValue={100}
        disabled
        errorMessage={localized('قيمة غير صحيحة', 'Wrong value')}
      />
    </>
  );
}
