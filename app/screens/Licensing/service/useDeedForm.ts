import { useEffect } from 'react';
import { useForm } from '@/app/components/form';
import { useAppNavigation, useGetIsCurrentScreen } from '@/app/core/navigation';
import { useListingDraftAccessor, useStartOrResumeDraftOnFocus } from '@/app/screens/Adding';
import { updateDeedDetails, useUser } from '@/app/state';
import { strings, utc } from '@/app/texts';
import type { Variables } from '@/contract/document';
import { localTimeAsUtc } from '@/platform/clock';
import { showDialog } from '@/ui-kit';
import { validateLicensingRequestInfo } from './operations';

type Deed = Variables<'VALIDATE_LICENSING_REQUEST'>;

interface DeedValues {
  rega_deed_owner_type: Deed['rega_deed_owner_type'];
  rega_deed_id: string;
  rega_deed_owner_id: string;
  rega_contract_approver_id: string;
  rega_contract_approver_poa: string;
  rega_contract_approver_birth_date_timestamp: number;
  rega_contract_approver_phone_number: string;
}

/**
 * Returns the deed form. Submitting checks the deed, saves it in the draft, and opens the category screen.
 */
export function useDeedForm() {
  const { navigate } = useAppNavigation();
  const { flow, change, read, set } = useListingDraftAccessor();
  useStartOrResumeDraftOnFocus();
  const { deedInput, sent } = read();
  const { user } = useUser();
  const isCurrentScreen = useGetIsCurrentScreen();
  // Opens the category screen without a checked deed. The user then adds an ordinary marketing request, which
  // needs no ad license.
  const completeLater = () => {
    set({ deedInput: undefined });
    navigate('SelectCategoryScreen', { isFirstPage: true });
  };

  function showIncorrectDeedDialog() {
    const text = strings('deed_incorrect_confirmation');
    showDialog({
      title: text,
      message: text,
      cancelable: true,
      buttons: {
        neutral: { text: strings('edit') },
        positive: { text: strings('continue_anyway'), onPress: completeLater },
      },
    });
  }

  const form = useForm<DeedValues>({
    key: 'validateLicensingRequestInfo',
    defaultValues: {
      rega_deed_owner_type: 'single_owner',
      rega_deed_id: '',
      rega_deed_owner_id: '',
      rega_contract_approver_id: '',
      rega_contract_approver_poa: '',
      rega_contract_approver_birth_date_timestamp: localTimeAsUtc(),
      rega_contract_approver_phone_number: String(user?.phone ?? ''),
      // While a listing is being sent, its draft is still here. The next listing needs its own deed.
      ...(!sent && deedInput),
    },
    submit: async ({
      rega_contract_approver_birth_date_timestamp: birthDate,
      rega_contract_approver_phone_number,
      ...deedFields
    }) => {
      // The date field works in UTC, so the birth date must also be formatted in UTC.
      const deed: Deed = {
        ...deedFields,
        rega_contract_approver_birth_date: utc(birthDate).format('YYYY-MM-DD'),
      };
      const check = await validateLicensingRequestInfo(deed).catch(() => null);
      if (!check || check.status === false) return isCurrentScreen() && showIncorrectDeedDialog();
      const rega_contract_approver_birth_date =
        check.rega_contract_approver_birth_date || deed.rega_contract_approver_birth_date;
      const validatedDeedDetails = {
        ...deed,
        rega_contract_approver_phone_number,
        rega_contract_approver_birth_date,
      };
      change(updateDeedDetails({ details: { validatedDeedDetails } }));
      navigate('SelectCategoryScreen', { isFirstPage: true, flow });
    },
  });

  const { subscribe } = form;
  useEffect(
    () =>
      subscribe({ formState: { values: true }, callback: ({ values }) => set({ deedInput: { ...values } }) }),
    [subscribe, set],
  );

  return { form, completeLater };
}
