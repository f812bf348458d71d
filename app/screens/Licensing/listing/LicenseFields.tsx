import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { strings, type TranslationKey } from '@/app/texts';
import { TarvikTextInput } from '@/ui-kit';

// The second digit tells who holds the license: a person or an establishment.
const kinds: Record<string, TranslationKey | undefined> = {
  71: 'national_id',
  72: 'commercial_registration_number',
};
const advertiserKind = (license: string) => (license.length === 10 ? kinds[license.slice(0, 2)] : undefined);

interface LicenseFieldsProps {
  licenseNumber: string;
  advertiserId: string;
  onChange: (field: 'licenseNumber' | 'advertiserId', text: string) => void;
}

/** An advertising license, and whom it belongs to. */
export function LicenseFields({ licenseNumber, advertiserId, onChange }: LicenseFieldsProps) {
  const license = useRef<TextInput>(null);
  const kind = advertiserKind(licenseNumber);
  return (
    <View style={styles.fields}>
      <TarvikTextInput
        ref={license}
        title={`${strings('ad_license_no')} *`}
        keyboardType="number-pad"
        value={licenseNumber}
        onChangeText={(text) => onChange('licenseNumber', text)}
        errorMessage={licenseNumber && !kind ? strings('ad_license_no_error') : undefined}
      />
      {kind && (
        <TarvikTextInput
          title={`${strings(kind)} *`}
          keyboardType="number-pad"
          value={advertiserId}
          onChangeText={(text) => onChange('advertiserId', text)}
          returnKeyType="next"
          onSubmitEditing={() => license.current?.focus()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 } });
