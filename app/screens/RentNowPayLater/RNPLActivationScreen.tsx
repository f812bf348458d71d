import { useFocusEffect } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  FormAmountInput,
  FormCheckbox,
  FormScreen,
  FormSwitch,
  required,
  useForm,
} from '@/app/components/form';
import { appConfig } from '@/app/core/config';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { rentPeriods, type ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, showDialog, TarvikSwitch } from '@/ui-kit';
import { enableRentNowPaylater } from './operations';
import { ServiceIntro } from './ServiceIntro';

const ACTIVATION_TIME = 4000;

function getAnnualRent({ price, rent_period }: ShownListing) {
  // The annual rent can't be derived from a price per night.
  if (!price || rent_period === rentPeriods.DAILY) return undefined;
  return Math.floor(rent_period === rentPeriods.MONTHLY ? 12 * price : price);
}

export function RNPLActivationScreen() {
  const { listing } = useAppRoute<'RNPLActivationScreen'>().params;
  const { goBack } = useAppNavigation();
  const queryClient = useQueryClient();
  const [isActivated, setIsActivated] = useState(false);
  const [hasInsurance, setHasInsurance] = useState(false);

  const showMessageAndLeave = useCallback(
    (message: string) =>
      showDialog({ message, buttons: { positive: { text: strings('close'), onPress: goBack } } }),
    [goBack],
  );

  // Shows the success message after a few seconds, because "rent now, pay later" needs this time to start. If
  // the user has opened another screen meanwhile, the message appears after they return.
  useFocusEffect(
    useCallback(() => {
      if (!isActivated) return undefined;
      const timer = setTimeout(() => showMessageAndLeave(strings('rnpl_service_activated')), ACTIVATION_TIME);
      return () => clearTimeout(timer);
    }, [isActivated, showMessageAndLeave]),
  );

  const form = useForm({
    key: ['enableRentNowPaylater', listing.id],
    defaultValues: {
      rnplPrice: getAnnualRent(listing),
      withServiceFee: false,
      serviceFee: undefined as number | undefined,
      withComission: false,
      comission: undefined as number | undefined,
      hasAgreed: false,
    },
    submit: async ({ rnplPrice = 0, serviceFee = 0, comission = 0 }) => {
      await enableRentNowPaylater({
        listing_id: listing.id,
        rnpl_price: rnplPrice,
        rnpl_services_fees: serviceFee,
        rnpl_commission: comission,
        rnpl_deposit: 0,
      });
      setIsActivated(true);
      queryClient.invalidateQueries({ queryKey: ['getById'] });
    },
  });

  const [withServiceFee, withComission, hasAgreed] = form.watch([
    'withServiceFee',
    'withComission',
    'hasAgreed',
  ]);
  const amount = {
    form,
    check: required,
    valueLabel: strings('sar'),
    placeholder: strings('enter_here'),
    textAlign: 'right',
  } as const;
  return (
    <FormScreen
      form={{
        ...form,
        isBusy: form.isBusy || isActivated,
        isSending: form.isSending || isActivated,
      }}
      title={strings('collect_rent_via_tarvik')}
      submitTitle={strings('rnpl_activate_service')}
      disabled={!hasAgreed}
      backgroundColor={colors.GRAY_01}
      contentContainerStyle={{ padding: 16, gap: 16 }}
    >
      <ServiceIntro
        icon={HandCoins}
        description="rnpl_benefit_description"
        heading="rnpl_benefit_header"
        lines={['rnpl_benefit_1', 'rnpl_benefit_2', 'rnpl_benefit_3']}
        renderMark={() => <CircleCheck width={20} height={20} color={colors.PRIMARY} />}
        helpUrl={appConfig.rnplOwnerHelpUrl}
      />
      <FormAmountInput
        {...amount}
        name="rnplPrice"
        title={strings('rnpl_annual_rent')}
        containerStyle={styles.parted}
      />
      <FormSwitch
        form={form}
        name="withServiceFee"
        title={strings('rnpl_additional_annual_fee')}
        containerStyle={styles.parted}
      />
      <FormAmountInput
        {...amount}
        name="serviceFee"
        hidden={!withServiceFee}
        accessibilityLabel={strings('rnpl_additional_annual_fee')}
      />
      <FormSwitch
        form={form}
        name="withComission"
        title={strings('rnpl_comission')}
        containerStyle={styles.parted}
      />
      <FormAmountInput
        {...amount}
        name="comission"
        hidden={!withComission}
        accessibilityLabel={strings('rnpl_comission')}
      />
      <TarvikSwitch
        title={strings('rnpl_insurance_amount')}
        value={hasInsurance}
        onValueChange={(isOn) => {
          setHasInsurance(isOn);
          if (isOn) showMessageAndLeave(strings('service_not_available_for_insurance'));
        }}
        containerStyle={styles.parted}
      />
      <FormCheckbox form={form} name="hasAgreed" containerStyle={styles.parted}>
        {strings('rnpl_agreement')}
      </FormCheckbox>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  parted: { paddingTop: 16, borderTopWidth: 1, borderTopColor: colors.GRAY_02 },
});
