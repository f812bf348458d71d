import type { AlahliLoan, AlahliLoanInput } from '@/app/api/loans';
import { GeneralTable } from '@/app/components/GeneralTable';
import { formatRiyals, numberWithCommas } from '@/app/domain';
import { strings, utc } from '@/app/texts';

import { jobs, ranks } from './jobs';

/** Returns the text for one of the bank's codes, which stand for jobs and military ranks. */
const getChoiceLabel = (choices: typeof jobs | typeof ranks, code?: string | null) =>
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
        ['job', getChoiceLabel(jobs, input.job)],
        ['salary', formatRiyals(input.salary)],
        ['personal_loan_installment', numberWithCommas(installment)],
        ['obligation', obligations && formatRiyals(obligations)],
        ['personal_loan_months', numberWithCommas(months)],
        ['job_military_rank', input.job === 'MILITARY' && getChoiceLabel(ranks, input.job_military_rank)],
      ]}
    />
  );
};

function calculateTotalCost(result: AlahliLoan) {
  const parts = [
    [result.MonthlyInstalmentsDuringPersonalFinancingPeriod, result.TenorDuringPersonalFinancingPeriodMonths],
    [result.MonthlyInstalmentsAfterPersonalFinancingMatures, result.TenorAfterPersonalFinancingMonths],
    [result.MonthlyInstalmentsAfterRetirement, result.TenorAfterRetirementMonths],
  ];
  const total = parts.reduce((sum, [installment, months]) => sum + (installment ?? 0) * (months ?? 0), 0);
  // Rounds to whole halalas (0.01 SAR).
  return Number(total.toFixed(2));
}

const MISSING = '-';

export const LoanTable = ({ result }: { result: AlahliLoan }) => (
  <GeneralTable
    title="financing_information"
    rows={[
      ['eligible_loan_amount', formatRiyals(result.EligibleLoanAmount)],
      ['total_loan_cost', formatRiyals(calculateTotalCost(result))],
      ['eligible_financing_tenor_years', String(result.EligibleFinancingTenorYears ?? MISSING)],
      ['eligible_financing_tenor_months', String(result.EligibleFinancingTenorMonths ?? MISSING)],
    ]}
  />
);

export function ResultTable({ result }: { result: AlahliLoan }) {
  const [firstPeriod] = result.ResultDetails ?? [];
  return (
    <GeneralTable
      title="monthly_installment"
      rows={[
        ['result_details_installment_key', firstPeriod ? formatRiyals(firstPeriod.installment) : MISSING],
        ['result_details_months_key', numberWithCommas(firstPeriod?.months) || MISSING],
      ]}
    />
  );
}
