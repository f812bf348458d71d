import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import {
  colors,
  FieldLock,
  KeyboardAvoidingArea,
  TarvikButton,
  TarvikTextInput,
  TarvikToast,
} from '@/ui-kit';

interface LandSearchFormProps {
  planNumber: string;
  setPlanNumber: (text: string) => void;
  parcelNumber: string;
  setParcelNumber: (text: string) => void;
  loading: boolean;
  onPress: () => void;
  error: string;
}

export function LandSearchForm(props: LandSearchFormProps) {
  const { planNumber, setPlanNumber, parcelNumber, setParcelNumber, loading, onPress, error } = props;
  const field = { keyboardType: 'number-pad', showErrorMessage: Boolean(error) } as const;
  return (
    <KeyboardAvoidingArea style={styles.foot}>
      <View style={styles.card}>
        <FieldLock isLocked={loading}>
          <TarvikTextInput
            title={strings('plan_no')}
            value={planNumber}
            onChangeText={setPlanNumber}
            {...field}
          />
          <TarvikTextInput
            title={strings('parcel_no')}
            value={parcelNumber}
            onChangeText={setParcelNumber}
            {...field}
          />
        </FieldLock>
        {error ? <TarvikToast type="tarvikError" title={error} /> : null}
        <TarvikButton
          title={strings('search')}
          disabled={!planNumber || !parcelNumber}
          loading={loading}
          onPress={onPress}
        />
      </View>
    </KeyboardAvoidingArea>
  );
}

const styles = StyleSheet.create({
  foot: { position: 'absolute', bottom: 0, start: 0, end: 0 },
  card: { padding: 16, gap: 12, backgroundColor: colors.WHITE },
});
