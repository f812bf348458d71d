import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { strings, type TranslationKey } from '@/app/texts';
import { TarvikTextInput } from '@/ui-kit';

// Labels for the license holder's ID, by the first two digits of the license number. 71 is a person, and 72
// is an establishment.
const idLabels: Record<string, TranslationKey | undefined> = {
  71: 'national_id',
  72: 'commercial_registration_number',
};
const getAdvertiserIdLabel = (licenseNumber: string) =>
  licenseNumber.length === 10 ? idLabels[licenseNumber.slice(0, 2)] : undefined;

interface LicenseFieldsProps {
  licenseNumber: string;
  advertiserId: string;
  onChange: (field: 'licenseNumber' | 'advertiserId', text: string) => void;
}

export function LicenseFields({ licenseNumber, advertiserId, onChange }: LicenseFieldsProps) {
  const licenseInput = useRef<TextInput>(null);
  const idLabel = getAdvertiserIdLabel(licenseNumber);
  return (
    <View style={styles.fields}>
      <TarvikTextInput
        ref={licenseInput}
        title={`${strings('ad_license_no')} *`}
        keyboardType="number-pad"
        value={licenseNumber}
        onChangeText={(text) => onChange('licenseNumber', text)}
        errorMessage={licenseNumber && !idLabel ? strings('ad_license_no_error') : undefined}
      />
      {idLabel && (
        <TarvikTextInput
          title={`${strings(idLabel)} *`}
          keyboardType="number-pad"
          value={advertiserId}
          onChangeText={(text) => onChange('advertiserId', text)}
          returnKeyType="next"
          onSubmitEditing={() => licenseInput.current?.focus()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
