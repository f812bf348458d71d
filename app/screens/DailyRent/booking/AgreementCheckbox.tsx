import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import { colors, TarvikCheckbox, TarvikText } from '@/ui-kit';

interface AgreementCheckboxProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
}

export const AgreementCheckbox = (props: AgreementCheckboxProps) => (
  <TarvikCheckbox {...props}>
    <TarvikText type="body-3">
      {strings('booking_agreement_text_1')}
      <TarvikText
        type="body-3"
        pressableColor={colors.BLUE_06}
        onPress={() => openUrl(appConfig.dailyBookingAgreementUrl)}
      >
        {strings('booking_agreement_text_2').trim()}
      </TarvikText>{' '}
      {strings('booking_agreement_text_3')}
    </TarvikText>
  </TarvikCheckbox>
);
