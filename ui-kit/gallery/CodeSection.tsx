/*
 * Shows the code input twice: once with its default number of cells, and once with four cells, no
 * waiting time and an error message.
 */
import { OTPInput } from '../otp';
import { localized } from './localized';

export function CodeSection() {
  const resendText = localized('إعادة إرسال الرمز', 'Send the code again');
  return (
    <>
      <OTPInput title={localized('رمز التحقق', 'Verification code')} value="1234" resendText={resendText} />
      <OTPInput
        cellCounts={4}
        value="9876"
        waitTimeSec={0}
        resendText={resendText}
        errorMessage={localized('الرمز غير صحيح', 'The code is wrong')}
      />
    </>
  );
}
