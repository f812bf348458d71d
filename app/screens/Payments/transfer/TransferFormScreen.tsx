import { checkAuth, checkPhone } from '@/app/components/auth';
import {
  FormCheckbox,
  FormDropdown,
  FormScreen,
  FormTextInput,
  FormUploadImage,
  requiredWith,
  useEndForm,
  useForm,
} from '@/app/components/form';
import { FailedRequest } from '@/app/components/lists';
import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { useAppRoute } from '@/app/core/navigation';
import { inRiyals } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, Loader, spacing, TarvikText, toLatinDigits } from '@/ui-kit';
import { addPendingTransaction } from '../operations';
import { askAgain } from '../payment/askAgain';
import { isDoubtful, setDoubtful, triesOf, untilAnswered } from '../payment/doubts';
import { usePaymentTypes } from './usePaymentTypes';

/** Tells the firm of a transfer, so that it knows whose it is. */
function TransferForm() {
  const { destinationBank } = useAppRoute<'TransferFormScreen'>().params;
  const { user } = useUser();
  const { types, isLoading, request } = usePaymentTypes();
  const endForm = useEndForm();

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
      const paid = types.find(({ transaction_type }) => transaction_type === type);
      if (!paid) return;
      const { text, ...payment } = paid;
      // No query tells of it, so that after a lost answer its sender alone can decide.
      const transfer = `transfer/${destinationBank}/${type}`;
      if (await isDoubtful(transfer)) {
        return askAgain(strings('maybe_sent'), strings('send_again'), async () => {
          await setDoubtful(await triesOf(transfer), false);
          form.submit();
        });
      }
      await untilAnswered(transfer, () =>
        addPendingTransaction({ ...notice, ...payment, destination_bank: destinationBank }),
      );
      endForm('information_sent_confirm');
    },
  });

  const named = (key: TranslationKey) => ({ form, title: strings(key), placeholder: strings(key) });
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
          <FormTextInput {...named('phone')} name="phone" check={checkPhone} keyboardType="phone-pad" />
          <FormTextInput
            {...named('customer_name')}
            name="name"
            check={requiredWith('error_enter_your_full_name')}
          />
          <FormDropdown
            {...named('payment_type')}
            name="type"
            check={requiredWith('error_select_payment_type')}
            items={types.map(({ transaction_type, text, value }) => ({
              value: transaction_type,
              label: `${text} - ${inRiyals(value)}`,
            }))}
          />
          <FailedRequest request={request} />
          <FormTextInput {...named('reason_for_transfer')} name="note" />
          <FormTextInput {...named('transfer_ref')} name="ref" read={toLatinDigits} />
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
