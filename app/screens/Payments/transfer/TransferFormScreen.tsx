import { checkAuth, getPhoneError } from '@/app/components/auth';
import {
  createRequiredCheck,
  FormCheckbox,
  FormDropdown,
  FormScreen,
  FormTextInput,
  FormUploadImage,
  useForm,
  useShowSuccessAndLeaveForm,
} from '@/app/components/form';
import { InlineRequestError } from '@/app/components/lists';
import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { useAppRoute } from '@/app/core/navigation';
import { formatRiyals } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, Loader, spacing, TarvikText, toLatinDigits } from '@/ui-kit';
import { addPendingTransaction } from '../operations';
import { confirmRetry } from '../payment/confirmRetry';
import {
  getUnresolvedPaymentAttemptsFor,
  hasUnresolvedPaymentAttempt,
  sendRequestAndStoreAttempt,
  setPaymentAttemptsUnresolved,
} from '../payment/unresolvedPaymentAttempts';
import { useFeesAndPackagesForBankTransfer } from './useFeesAndPackagesForBankTransfer';

/** Form that notifies the company of a bank transfer, so that the transfer can be assigned to the user. */
function TransferForm() {
  const { destinationBank } = useAppRoute<'TransferFormScreen'>().params;
  const { user } = useUser();
  const { types, isLoading, request } = useFeesAndPackagesForBankTransfer();
  const endForm = useShowSuccessAndLeaveForm();

  const form = useForm({
    key: 'addPendingTransaction',
    defaultValues: {
      phone: String(user?.phone ?? ''),
      name: '',
      type: undefined as number | undefined,
      note: '',
      ref: '',
      image: '',
      hasAgreed: false,
    },
    submit: async ({ type, hasAgreed, ...notice }) => {
      const paymentType = types.find(({ transaction_type }) => transaction_type === type);
      if (!paymentType) return;
      const { text, ...payment } = paymentType;
      // This form notifies the server of a bank transfer. If the response to an earlier attempt was lost, the
      // app can't find out whether the server has received the form. So ask the user whether to send the form
      // again.
      const transferKey = `transfer/${destinationBank}/${type}`;
      if (await hasUnresolvedPaymentAttempt(transferKey)) {
        return confirmRetry(strings('maybe_sent'), strings('send_again'), async () => {
          await setPaymentAttemptsUnresolved(await getUnresolvedPaymentAttemptsFor(transferKey), false);
          form.submit();
        });
      }
      await sendRequestAndStoreAttempt(transferKey, () =>
        addPendingTransaction({ ...notice, ...payment, destination_bank: destinationBank }),
      );
      endForm('information_sent_confirm');
    },
  });

  const getFieldProps = (key: TranslationKey) => ({ form, title: strings(key), placeholder: strings(key) });
  return (
    <FormScreen
      form={form}
      title={strings('after_payment_form')}
      submitTitle={strings('submit')}
      disabled={isLoading || !form.watch('hasAgreed')}
      backgroundColor={colors.GRAY_01}
      contentContainerStyle={[spacing.p4, { gap: 12 }]}
    >
      {isLoading ? (
        <Loader />
      ) : (
        <>
          <FormTextInput
            {...getFieldProps('phone')}
            name="phone"
            check={getPhoneError}
            keyboardType="phone-pad"
          />
          <FormTextInput
            {...getFieldProps('customer_name')}
            name="name"
            check={createRequiredCheck('error_enter_your_full_name')}
          />
          <FormDropdown
            {...getFieldProps('payment_type')}
            name="type"
            check={createRequiredCheck('error_select_payment_type')}
            items={types.map(({ transaction_type, text, value }) => ({
              value: transaction_type,
              label: `${text} - ${formatRiyals(value)}`,
            }))}
          />
          <InlineRequestError request={request} />
          <FormTextInput {...getFieldProps('reason_for_transfer')} name="note" />
          <FormTextInput {...getFieldProps('transfer_ref')} name="ref" parse={toLatinDigits} />
          <FormUploadImage
            form={form}
            name="image"
            folder={appConfig.folders.payments}
            label={strings('transfer_img')}
            placeholder={strings('transfer_img')}
          />
          <FormCheckbox form={form} name="hasAgreed">
            <TarvikText type="body-2">
              {`${strings('payment_return_policy_msg')} `}
              <TarvikText
                type="body-2"
                onPress={() => openUrl(`${appConfig.s3Assets}/TARVIK_Return_Policy.pdf`)}
              >
                {`(${strings('payment_return_policy')})`}
              </TarvikText>
            </TarvikText>
          </FormCheckbox>
        </>
      )}
    </FormScreen>
  );
}

export const TransferFormScreen = checkAuth(TransferForm);
