import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TarvikButton } from '../buttons';
import { TarvikOptionsGroup, TarvikTagsGroup } from '../choice';
import { FormLayout } from '../frames';
import { TarvikSlider } from '../slider';
import { TarvikTextInput } from '../text-input';
import { step } from '../theme';

const KINDS = ['شقة', 'فيلا', 'أرض', 'عمارة', 'استراحة'];
const TENANTS = ['الكل', 'عوائل', 'عزاب'];

/** Sample form to try out the fields of the UI kit. */
export function TarvikWipComponent() {
  const [page, setPage] = useState(1);
  const [age, setAge] = useState(60);
  const [price, setPrice] = useState('1234567');
  return (
    <FormLayout
      headerText="ترفيك"
      progress={{ currentPage: page, totalPages: 2 }}
      nextText="التالي"
      backText="رجوع"
      onNext={() => setPage(2)}
      onPrev={() => setPage(1)}
    >
      <View style={styles.fields}>
        <TarvikTagsGroup title="النوع" items={KINDS} value={KINDS[0]} />
        <TarvikOptionsGroup title="السكان" items={TENANTS} value={TENANTS[1]} />
        <TarvikSlider title="عمر العقار" value={age} maxValue={200} onChangeValue={setAge} />
        <View style={styles.buttons}>
          <TarvikButton title="حفظ" containerStyle={styles.button} />
          <TarvikButton title="إلغاء" color="secondary" containerStyle={styles.button} />
          <TarvikButton title="حذف" color="attention" type="outline" containerStyle={styles.button} />
        </View>
        <TarvikTextInput title="السعر" isCurrency valueLabel="ريال" value={price} onChangeText={setPrice} />
      </View>
    </FormLayout>
  );
}

const styles = StyleSheet.create({
  fields: { gap: step(4), padding: step(4) },
  buttons: { flexDirection: 'row', gap: step(2) },
  button: { flex: 1 },
});
