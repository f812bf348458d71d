/*
 * Lets a user enter or scan the link of a broker license and send it for verification.
 * `useBmlVerification` holds the link and sends the request, while this screen decides how the
 * outcome is shown. Typing and scanning both write to the same link, so there is one path from
 * there to the server. Success closes the form, whereas a failure leaves it open.
 */
import QrCode from 'lucide-react-native/icons/qr-code';
import { useState } from 'react';
import { AppLayout, SubmitButton } from '@/app/components';
import { useCloseFormScreens, useGetIsCurrentScreen } from '@/app/core/navigation';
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
  const formPages = useCloseFormScreens(['BMLConfirmationScreen', 'BMLVerificationScreen']);
  const isCurrentScreen = useGetIsCurrentScreen();
  const [isScanning, setIsScanning] = useState(false);
  const { bmlUrl, setBmlUrl, isLoading, isSending, verifyUrl } = useBmlVerification({
    // Shows the result in a dialog, or as a toast if the user has left this screen: a dialog could replace an
    // open dialog of the current screen.
    onLicenseSuccess: (result) => {
      // This has to be read before `formPages.end()` closes the screen. Afterwards the check could
      // report that the user has left, and the result would appear as a toast instead of a dialog.
      const isStillOnScreen = isCurrentScreen();
      // Closes this screen and the confirmation screen before it. The result appears on the screen below.
      formPages.end();
      // `result` is 'license_verified' or 'license_exists', so the text keys are
      // 'bml_license_verified' and 'bml_license_exists'. A new kind of success needs a text with
      // this prefix.
      if (isStillOnScreen) showResult(`bml_${result}`);
      else toast({ body: strings(`bml_${result}`) });
    },
    // The form keeps its link here, so the user can correct it and send it again.
    onLicenseFailed: () => {
      if (isCurrentScreen()) showResult('bml_invalid_license');
      else toast({ type: 'error', body: strings('bml_invalid_license') });
    },
  });

  // The sheet mounts the camera as active, so the permission has to be granted first. After a
  // refusal the sheet stays closed, and the link can still be typed.
  async function scan() {
    if (await requestCameraPermissions()) setIsScanning(true);
  }

  return (
    <AppLayout headerText={strings('real_estate_activity_license')} backgroundColor={colors.GRAY_01}>
      <FormBody
        contentContainerStyle={spacing.p4}
        isSending={isSending}
        footer={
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
          // A scanned text only fills the field and replaces what was typed. The user sees the
          // link and sends it with the button.
          setIsScanning(false);
          setBmlUrl(text);
        }}
      />
    </AppLayout>
  );
}
