import { useState } from 'react';
import { useCategories } from '@/app/api/categories';
import { getIAMStatus } from '@/app/api/users';
import { useForm, useShowSuccessAndLeaveForm } from '@/app/components/form';
// biome-ignore lint/style/noRestrictedImports: `resetToMap` must also work when the user has left this screen
import { currentEntry, resetToMap, useAppRoute } from '@/app/core/navigation';
import { useAgreementConfiguration } from '../configuration';
import { addContractParties, createContract } from '../operations';
import { emptyProperty, toPropertyInput } from './property';
import {
  buildAgreementTermsFromParties,
  convertCommissionsToNumbers,
  emptyParty,
  getRoleRules,
} from './terms';
import { useAgreement } from './useAgreement';
import { useAgreementTextAndAcceptance } from './useAgreementTextAndAcceptance';
import { useCommissionExample } from './useCommissionExample';
import { useRequireIdentityOnOpenAndSubmit } from './useRequireIdentityOnOpenAndSubmit';

/**
 * Returns the current step of creating an agreement, and a form for each step. Submitting a form opens the
 * next step.
 */
export function useCreateContractForm() {
  const { params } = useAppRoute<'NewContractDocumentationScreen'>();
  const endForm = useShowSuccessAndLeaveForm();
  const requireIdentity = useRequireIdentityOnOpenAndSubmit();
  const { categoriesWithoutAll } = useCategories();
  const configuration = useAgreementConfiguration();
  const [contractId, setContractId] = useState(params?.id);
  const [idNumber, setIdNumber] = useState('');
  const [page, setPage] = useState(0);
  const agreement = useAgreement(contractId);
  const contract = agreement.data;
  // The first step creates the agreement. If the agreement already exists, start with the second step, which
  // shows the result of the property registry.
  const currentPage = contract && !page ? 1 : page;

  const property = useForm({
    key: 'createContract',
    defaultValues: { ...emptyProperty, category_id: categoriesWithoutAll[0]?.id ?? 0 },
    reValidateMode: 'onChange',
    submit: async (values) => {
      setContractId(await createContract({ property: toPropertyInput(values) }));
      setIdNumber(values.property_owner_id);
      setPage(1);
    },
  });

  const registry = useForm({
    key: ['getIAMStatus', contractId],
    defaultValues: {},
    submit: async () => {
      const identity = await getIAMStatus();
      if (requireIdentity(identity)) setPage(2);
    },
  });

  const yours = useForm({
    key: 'yourInformation',
    defaultValues: emptyParty,
    reValidateMode: 'onChange',
    submit: () => setPage(3),
  });
  const others = useForm({
    key: 'otherInformation',
    defaultValues: emptyParty,
    reValidateMode: 'onChange',
    submit: () => setPage(4),
  });
  const [yourValues, otherValues] = [yours.watch(), others.watch()];
  const rules = getRoleRules(configuration.data, yourValues, otherValues);
  const terms = buildAgreementTermsFromParties(yourValues, otherValues, rules);
  // False if the other party's role is no longer available because the user has changed their own role.
  const isOtherRoleAvailable = Boolean(rules.first.second_type_options?.includes(terms.second_type));
  const draft = useAgreementTextAndAcceptance(contract?.id, terms, currentPage === 4);

  const parties = useForm({
    key: ['addContractParties', contractId],
    defaultValues: {},
    submit: async () => {
      if (!contract || !draft.canBeSent) return;
      await addContractParties({
        contract_id: contract.id,
        contract_info: convertCommissionsToNumbers(terms),
      });
      endForm('agent_verification_agreement_successfully');
      // While the agreement was being sent, the user may have opened it again in a new screen. Leave the new
      // screen, too.
      if ((currentEntry()?.params as typeof params)?.id === contract.id) resetToMap();
    },
  });

  return {
    currentPage,
    onPrev: currentPage > 1 ? () => setPage(currentPage - 1) : undefined,
    forms: { property, registry, yours, others, parties },
    agreement,
    isWaiting: contractId !== undefined && !contract,
    idNumber,
    configuration,
    rules,
    example: useCommissionExample(terms, contract?.property_value, currentPage === 3 && isOtherRoleAvailable),
    draft,
  };
}
