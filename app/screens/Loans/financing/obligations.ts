import type { LoanObligation } from '@/app/api/loans';
import { numberWithCommas } from '@/app/domain';
import { formatMonthCount, strings } from '@/app/texts';

export const obligationTypes = ['credit_card', 'personal_finance', 'car_loan', 'mortgage'] as const;

export interface Obligation extends LoanObligation {
  obligation_type: (typeof obligationTypes)[number];
}

export const getFinancialObligationLabel = (type: Obligation['obligation_type']) =>
  strings(`obligation_${type}`);

/** Formats the amount and duration of an obligation, for example "1,500 SAR for 24 months". */
export const formatObligationTerms = ({ amount, months_remaining }: Obligation) =>
  [
    numberWithCommas(amount),
    strings('sar'),
    strings('for_period'),
    formatMonthCount(months_remaining).toLowerCase(),
  ].join(' ');
