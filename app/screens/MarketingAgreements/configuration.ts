import { parseJsonOrNull } from '@/app/core/helpers';
import { useSignedInQuery } from '@/app/state';
import { getDocumentationConfigurations } from './operations';

type InBothLanguages = Partial<Record<string, string>>;

export interface Commission {
  name: 'net_commission' | 'broker_commission' | 'agent_commission';
  text?: InBothLanguages;
  /** The choices for the commission. If missing, the user enters a number. */
  options?: (string | number)[];
}

export interface SecondRule {
  /** Whether the form asks for the number and document of a power of attorney. */
  poa?: boolean;
  exclusive_question?: boolean;
  second_commission?: Commission;
}

export interface FirstRule {
  poa?: boolean;
  first_commission?: Commission;
  second_type_options?: string[];
  second_type?: Partial<Record<string, SecondRule>>;
}

interface Introduction {
  title: string;
  instructions_title: string;
  instructions: string;
  logo?: string;
  powered_by?: string;
}

export interface AgreementConfiguration {
  support_user_ids?: number[];
  introduction_text?: Partial<Record<string, Introduction>>;
  /** If this isn't "all", only subscribers can use the service. */
  service_availability?: string;
  first_type_options?: string[];
  first_type?: Partial<Record<string, FirstRule>>;
}

/** Loads the texts of the agreement service, and the fields that each role must fill in. */
export function useAgreementConfiguration() {
  return useSignedInQuery({
    queryKey: ['getDocumentationConfigurations'],
    queryFn: async () => {
      const configuration = parseJsonOrNull(await getDocumentationConfigurations());
      if (!configuration || typeof configuration !== 'object')
        throw new Error('The response contains no configuration');
      return configuration as AgreementConfiguration;
    },
  });
}
