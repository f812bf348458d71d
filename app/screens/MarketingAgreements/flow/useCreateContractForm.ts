import { useState } from 'react';
import { useCategories } from '@/app/api/categories';
import { getIAMStatus } from '@/app/api/users';
import { useEndForm, useForm } from '@/app/components/form';
// biome-ignore lint/style/noRestrictedImports: another page may show the very agreement that was sent
import { currentEntry, resetToMap, useAppRoute } from '@/app/core/navigation';
import { useConfiguration } from '../configuration';
import { addContractParties, createContract } from '../operations';
import { emptyProperty, writeProperty } from './property';
import { emptyParty, rulesFor, withNumbers, writeTerms } from './terms';
import { useAgreement } from './useAgreement';
import { useAgreementText } from './useAgreementText';
import { useExample } from './useExample';
import { useIdentityCheck } from './useIdentityCheck';

/** The state of the flow and its steps: each page has a form, which leads to the next one. */
export function useCreateContractForm() {
  const { params } = useAppRoute<'NewContractDocumentationScreen'>();
  const endForm = useEndForm();
  const isProven = useIdentityCheck();
  const { categoriesWithoutAll } = useCategories();
  const configuration = useConfiguration();
  const [contractId, setContractId] = useState(params?.id);
  const [idNumber, setIdNumber] = useState('');
  const [page, setPage] = useState(0);
  const agreement = useAgreement(contractId);
  const contract = agreement.data;
  // An agreement that was made before goes on from what the registry says of it.
  const currentPage = contract && !page ? 1 : page;

  const property = useForm({
    key: 'createContract',
    defaultValues: { ...emptyProperty, category_id: categoriesWithoutAll[0]?.id ?? 0 },
    reValidateMode: 'onChange',
    submit: async (typed) => {
      setContractId(await createContract({ property: writeProperty(typed) }));
      setIdNumber(typed.property_owner_id);
      setPage(1);
    },
  });

  const registry = useForm({
    key: ['getIAMStatus', contractId],
    defaultValues: {},
    submit: async () => {
      const identity = await getIAMStatus();
      if (isProven(identity)) setPage(2);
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
  const rules = rulesFor(configuration.data, yourValues, otherValues);
  const terms = writeTerms(yourValues, otherValues, rules);
  // The user's own role may have changed since the other party's was chosen.
  const hasSecondRole = Boolean(rules.first.second_type_options?.includes(terms.second_type));
  const draft = useAgreementText(contract?.id, terms, currentPage === 4);

  const parties = useForm({
    key: ['addContractParties', contractId],
    defaultValues: {},
    submit: async () => {
      if (!contract || !draft.canBeSent) return;
      await addContractParties({ contract_id: contract.id, contract_info: withNumbers(terms) });
      endForm('agent_verification_agreement_successfully');
      // Meanwhile it may have been opened again from the list.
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
    example: useExample(terms, contract?.property_value, currentPage === 3 && hasSecondRole),
    draft,
  };
}
