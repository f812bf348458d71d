import QrCode from 'lucide-react-native/icons/qr-code';
import { useState } from 'react';
import { AppLayout, SubmitButton } from '@/app/components';
import { useFormPages, useIsCurrentScreen } from '@/app/core/navigation';
import { requestCameraPermissions } from '@/app/core/permissions';
import { strings, type TranslationKey } from '@/app/texts';
import {
  colors,
  FormBody,
  showDialog,
  spacing,
  TarvikButton,
  TarvikText,
  TarvikTextInput,
  toast,
} from '@/ui-kit';
import { ScannerSheet } from './ScannerSheet';
import { useBmlVerification } from './useBmlVerification';

const showResult = (title: TranslationKey) =>
  showDialog({ title: strings(title), cancelable: true, buttons: { positive: { text: strings('ok') } } });

export function BMLVerificationScreen() {
  const formPages = useFormPages(['BMLConfirmationScreen', 'BMLVerificationScreen']);
  const isCurrentScreen = useIsCurrentScreen();
  const [isScanning, setIsScanning] = useState(false);
  const { bmlUrl, setBmlUrl, isLoading, isSending, verifyUrl } = useBmlVerification({
    // On another page a dialog would take the place of that page's own.
    onLicenseSuccess: (result) => {
      const isHere = isCurrentScreen();
      // The question before this screen goes with it, and the page below tells the result.
      formPages.end();
      if (isHere) showResult(`bml_${result}`);
      else toast({ body: strings(`bml_${result}`) });
    },
    onLicenseFailed: () => {
      if (isCurrentScreen()) showResult('bml_invalid_license');
      else toast({ type: 'error', body: strings('bml_invalid_license') });
    },
  });

  async function scan() {
    if (await requestCameraPermissions()) setIsScanning(true);
  }

  return (
    <AppLayout headerText={strings('real_estate_activity_license')} backgroundColor={colors.GRAY_01}>
      <FormBody
        contentContainerStyle={spacing.p4}
        isSending={isSending}
        bar={
          <SubmitButton title={strings('send')} disabled={!bmlUrl} loading={isLoading} onPress={verifyUrl} />
        }
      >
        <TarvikTextInput
          title={strings('add_license_link')}
          placeholder={strings('enter_here')}
          keyboardType="url"
          autoCapitalize="none"
          autoCorrect={false}
          value={bmlUrl}
          onChangeText={setBmlUrl}
          onSubmitEditing={verifyUrl}
        />
        <TarvikText textAlign="center" customStyle={spacing.my4}>
          {strings('or')}
        </TarvikText>
        <TarvikButton type="outline" icon={QrCode} title={strings('barcode_scanning')} onPress={scan} />
      </FormBody>
      <ScannerSheet
        visible={isScanning}
        onDismiss={() => setIsScanning(false)}
        onRead={(text) => {
          setIsScanning(false);
          setBmlUrl(text);
        }}
      />
    </AppLayout>
  );
}
