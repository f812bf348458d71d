import { OTPInput } from '../otp';
import { say } from './say';

export function CodeSection() {
  const again = say('إعادة إرسال الرمز', 'Send the code again');
  return (
    <>
      <OTPInput title={say('رمز التحقق', 'Verification code')} value="1234" resendText={again} />
      <OTPInput
        cellCounts={4}
        value="9876"
        waitTimeSec={0}
        resendText={again}
        errorMessage={say('الرمز غير صحيح', 'The code is wrong')}
      />
    </>
  );
}
