import { useForm } from '@/app/components/form';
import { useAppNavigation, useIsCurrentScreen } from '@/app/core/navigation';
import { useDraft, useFlowBeginning } from '@/app/screens/Adding';
import { updateDeedDetails, useUser } from '@/app/state';
import { strings, utc } from '@/app/texts';
import type { Variables } from '@/contract/document';
import { wallClock } from '@/platform/clock';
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

/** Goes on to the category with the checked deed in the draft, or without one. */
export function useDeedForm() {
  const { navigate } = useAppNavigation();
  const { flow, change } = useDraft();
  useFlowBeginning();
  const { user } = useUser();
  const isCurrentScreen = useIsCurrentScreen();
  // From there on it is a marketing request like any other.
  const completeLater = () => navigate('SelectCategoryScreen', { isFirstPage: true });

  function refuse() {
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
      rega_contract_approver_birth_date_timestamp: wallClock(),
      rega_contract_approver_phone_number: String(user?.phone ?? ''),
    },
    submit: async ({
      rega_contract_approver_birth_date_timestamp: birthday,
      rega_contract_approver_phone_number,
      ...typed
    }) => {
      // The field shows and gives days of Greenwich.
      const deed: Deed = { ...typed, rega_contract_approver_birth_date: utc(birthday).format('YYYY-MM-DD') };
      const check = await validateLicensingRequestInfo(deed).catch(() => null);
      if (!check || check.status === false) return isCurrentScreen() && refuse();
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

  return { form, completeLater };
}
