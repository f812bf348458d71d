import { useState } from 'react';
import { TarvikNumberInput } from '../number-input';
import { TarvikSlider } from '../slider';
import { say } from './say';

export function NumberSection() {
  const [age, setAge] = useState(60);
  return (
    <>
      <TarvikNumberInput title={say('عدد الأدوار', 'Floors')} minValue={1} maxValue={5} />
      <TarvikNumberInput value={12} valueLabel={say('إعلان', 'ads')} />
      <TarvikNumberInput title={say('غير متاح', 'Disabled')} value={2} disabled />
      <TarvikSlider
        title={say('عمر العقار', 'Property age')}
        value={age}
        maxValue={200}
        onChangeValue={setAge}
      />
      <TarvikSlider
        title={say('غير متاح', 'Disabled')}
        value={20}
        maxValue={100}
        disabled
        errorMessage={say('قيمة غير صحيحة', 'Wrong value')}
      />
    </>
  );
}
