import type { AlahliLoan, AlahliLoanInput } from '@/app/api/loans';
import { GeneralTable } from '@/app/components/GeneralTable';
import { inRiyals, numberWithCommas } from '@/app/domain';
import { strings, utc } from '@/app/texts';

import { jobs, ranks } from './jobs';

/** Codes are the bank's; people read what they chose. */
const named = (choices: typeof jobs | typeof ranks, code?: string | null) =>
  strings(choices.find((choice) => choice.code === code)?.label) || code || undefined;

export const InputTable = ({ input }: { input: AlahliLoanInput }) => {
  const {
    personal_financing_installment_amount: installment,
    personal_financing_installment_months: months,
    monthly_obligations: obligations,
  } = input;
  return (
    <GeneralTable
      title="entered_information"
      rows={[
        ['redf_qualified', strings(input.type === 'REDF' ? 'yes' : 'no')],
        ['birth_date', utc(input.birth_date).format('YYYY/MM/DD')],
        ['job', named(jobs, input.job)],
        ['salary', inRiyals(input.salary)],
        ['personal_loan_installment', numberWithCommas(installment)],
        ['obligation', obligations && inRiyals(obligations)],
        ['personal_loan_months', numberWithCommas(months)],
        ['job_military_rank', input.job === 'MILITARY' && named(ranks, input.job_military_rank)],
      ]}
    />
  );
};

function totalOf(result: AlahliLoan) {
  const parts = [
    [result.MonthlyInstalmentsDuringPersonalFinancingPeriod, result.TenorDuringPersonalFinancingPeriodMonths],
    [result.MonthlyInstalmentsAfterPersonalFinancingMatures, result.TenorAfterPersonalFinancingMonths],
    [result.MonthlyInstalmentsAfterRetirement, result.TenorAfterRetirementMonths],
  ];
  const total = parts.reduce((sum, [installment, months]) => sum + (installment ?? 0) * (months ?? 0), 0);
  // In whole halalas.
  return Number(total.toFixed(2));
}

const NONE = '-';

export const LoanTable = ({ result }: { result: AlahliLoan }) => (
  <GeneralTable
    title="financing_information"
    rows={[
      ['eligible_loan_amount', inRiyals(result.EligibleLoanAmount)],
      ['total_loan_cost', inRiyals(totalOf(result))],
      ['eligible_financing_tenor_years', String(result.EligibleFinancingTenorYears ?? NONE)],
      ['eligible_financing_tenor_months', String(result.EligibleFinancingTenorMonths ?? NONE)],
    ]}
  />
);

export function ResultTable({ result }: { result: AlahliLoan }) {
  const [first] = result.ResultDetails ?? [];
  return (
    <GeneralTable
      title="monthly_installment"
      rows={[
        ['result_details_installment_key', first ? inRiyals(first.installment) : NONE],
        ['result_details_months_key', numberWithCommas(first?.months) || NONE],
      ]}
    />
  );
}
