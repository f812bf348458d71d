import type { AlahliLoanInput, Resolvers } from '@/contract/generated/server';
import { localizedError, requireListing, requireUser } from '../context';

// Highest share of the income that installments may take.
const MAX_INCOME_SHARE = 0.55;
// Pension as a share of the salary.
const PENSION_SHARE = 0.7;
const RETIREMENT_AGE = 60 * 12;
const MAX_AGE = 70 * 12;
const MAX_MONTHS = 25 * 12;
const YEARLY_RATE = { REDF: 0.034, STANDARD: 0.0485 };

const monthsSince = (instant: number) => {
  const [then, now] = [new Date(instant), new Date()];
  return (now.getUTCFullYear() - then.getUTCFullYear()) * 12 + now.getUTCMonth() - then.getUTCMonth();
};

function calculatePeriods(data: AlahliLoanInput) {
  const age = monthsSince(data.birth_date);
  const isRetired = data.job === 'RETIREE';
  const end = Math.max(0, Math.min(MAX_MONTHS, MAX_AGE - age));
  const personalLoanEnd = Math.min(end, Number(data.personal_financing_installment_months ?? 0));
  const retired = Math.max(personalLoanEnd, isRetired ? 0 : Math.min(end, RETIREMENT_AGE - age));

  const salary = Number(data.salary);
  const calculateInstallment = (income: number, personal = 0) =>
    Math.max(0, Math.round(income * MAX_INCOME_SHARE - Number(data.monthly_obligations) - personal));
  const personal = Number(data.personal_financing_installment_amount ?? 0);
  return {
    during: { from: 0, to: personalLoanEnd, installment: calculateInstallment(salary, personal) },
    after: { from: personalLoanEnd, to: retired, installment: calculateInstallment(salary) },
    retired: {
      from: retired,
      to: end,
      installment: calculateInstallment(isRetired ? salary : salary * PENSION_SHARE),
    },
  };
}

const names = {
  during: { name_ar: 'أثناء التمويل الشخصي', name_en: 'During the personal loan' },
  after: { name_ar: 'بعد التمويل الشخصي', name_en: 'After the personal loan' },
  retired: { name_ar: 'بعد التقاعد', name_en: 'After retirement' },
};

function calculateLoan(data: AlahliLoanInput) {
  const yearly = data.type === 'REDF' ? YEARLY_RATE.REDF : YEARLY_RATE.STANDARD;
  const rate = yearly / 12;
  const periods = calculatePeriods(data);
  const { during, after, retired } = periods;
  // Present value of all installments.
  const amount = Object.values(periods)
    .map(({ from, to, installment }) => (installment * ((1 + rate) ** -from - (1 + rate) ** -to)) / rate)
    .reduce((sum, worth) => sum + worth);
  const hasPersonal = during.to > 0;
  return {
    EligibleLoanAmount: Math.round(amount / 100) * 100,
    AnnualPercentageRate: yearly * 100,
    EligibleFinancingTenorYears: Math.floor(retired.to / 12),
    EligibleFinancingTenorMonths: retired.to,
    MonthlyInstalmentsDuringPersonalFinancingPeriod: hasPersonal ? during.installment : null,
    TenorDuringPersonalFinancingPeriodMonths: hasPersonal ? during.to : null,
    MonthlyInstalmentsAfterPersonalFinancingMatures: after.installment,
    TenorAfterPersonalFinancingMonths: after.to - after.from,
    MonthlyInstalmentsAfterRetirement: retired.installment,
    TenorAfterRetirementMonths: retired.to - retired.from,
    ResultDetails: (['during', 'after', 'retired'] as const)
      .map((name) => ({ ...names[name], ...periods[name] }))
      .filter(({ from, to }) => to > from)
      .map(({ from, to, ...result }) => ({ ...result, months: to - from })),
  };
}

export const loans: Resolvers = {
  HomeFinancingQueries: {
    AlahliCalculator: (_, { data }) => calculateLoan(data),
  },
  UserMutations: {
    createLoan: (_, { loan }, context) => {
      if (!/^[12]\d{9}$/.test(loan?.info ?? '')) {
        throw localizedError(context, 'رقم الهوية غير صحيح', 'Enter a valid ID number');
      }
      return true;
    },
  },
  BankLoansMutations: {
    genericApplication: (_, { data }, context) => {
      requireUser(context);
      requireListing(context, data.listing_id);
      return true;
    },
    createIframeApplication: (_, { listing_id }, context) => {
      requireUser(context);
      return `${context.origin}/site/financing/${context.language}/${requireListing(context, listing_id).id}`;
    },
  },
};
