import type { ReactNode } from 'react';
import { checkAuth } from '@/app/components/auth';
import { type FormFrame, FormStep } from '@/app/components/form';
import { LoadingOrError, toRequestState } from '@/app/components/lists';
import { strings, type TranslationKey } from '@/app/texts';
import { CheckContract } from './CheckContract';
import { DraftHTMLAgreement } from './DraftHTMLAgreement';
import { NewContractDocumentationComponent } from './NewContractDocumentationComponent';
import { OtherInformation } from './OtherInformation';
import { useCreateContractForm } from './useCreateContractForm';
import { YourInformation } from './YourInformation';

interface Page {
  title: TranslationKey;
  form: FormFrame;
  content: ReactNode;
}

function NewContract() {
  const flow = useCreateContractForm();
  const { currentPage, forms, agreement, configuration, rules, draft } = flow;
  const { data: contract } = agreement;
  const isReview = currentPage === 4;

  const renderNotLoaded = (query: Parameters<typeof toRequestState>[0]) => (
    <LoadingOrError request={toRequestState(query, 'agreement_not_loaded')} />
  );
  const withContract = (content: ReactNode) => (flow.isWaiting ? renderNotLoaded(agreement) : content);
  const configurationNotLoaded = renderNotLoaded(configuration);

  const pages: Page[] = [
    {
      title: 'agent_verification_property_info',
      form: forms.property,
      content: withContract(<NewContractDocumentationComponent form={forms.property} />),
    },
    {
      title: 'agent_verification_contract_verification',
      form: forms.registry,
      content: withContract(
        contract && <CheckContract contract={contract} getContract={() => agreement.refetch()} />,
      ),
    },
    {
      title: 'agent_verification_your_info',
      form: forms.yours,
      content: configuration.data ? (
        <YourInformation
          form={forms.yours}
          configuration={configuration.data}
          rule={rules.first}
          idNumber={flow.idNumber}
        />
      ) : (
        configurationNotLoaded
      ),
    },
    {
      title: 'agent_verification_other_info',
      form: forms.others,
      content: configuration.data ? (
        <OtherInformation form={forms.others} rules={rules} example={flow.example} />
      ) : (
        configurationNotLoaded
      ),
    },
    {
      title: 'agent_verification_contract_review',
      form: forms.parties,
      content: <DraftHTMLAgreement draft={draft} />,
    },
  ];
  const page = pages[currentPage];
  if (!page) return null;

  return (
    <FormStep
      // The key remounts the layout for each step, so that every step starts scrolled to the top.
      key={currentPage}
      form={page.form}
      title={strings(page.title)}
      progress={[currentPage, 4]}
      onPrev={flow.onPrev}
      isScreenLoading={agreement.isFetching}
      // Locks the fields of all steps while the agreement is being sent. The user can still look at them.
      isSending={forms.parties.isSending}
      disableNext={
        flow.isWaiting ||
        (isReview && !draft.canBeSent) ||
        ([2, 3].includes(currentPage) && !configuration.data)
      }
      frameLayout={isReview}
      contentContainerStyle={isReview ? null : { padding: 16, gap: 16 }}
    >
      {page.content}
    </FormStep>
  );
}

export const NewContractDocumentationScreen = checkAuth(NewContract, 'NewContractDocumentationScreen');
