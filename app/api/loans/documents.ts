import type { Document } from '@/contract/document';

export const CREATE_LOAN = /* GraphQL */ `
mutation createLoanMutation($loan: CreateLoanInput) {
  User { createLoan(loan: $loan) }
}` as Document<'CREATE_LOAN'>;

export const CREATE_GENERIC_LOAN = /* GraphQL */ `
mutation genericApplication($data: GenericApplication!) {
  BankLoans { genericApplication(data: $data) }
}` as Document<'CREATE_GENERIC_LOAN'>;

export const CREATE_IFRAME_APPLICATION = /* GraphQL */ `
mutation createIframeApplication($listing_id: Int!) {
  BankLoans { createIframeApplication(listing_id: $listing_id) }
}` as Document<'CREATE_IFRAME_APPLICATION'>;

export const ALAHLI_CALCULATOR = /* GraphQL */ `
query alahliCalculator($data: AlahliLoanInput!) {
  HomeFinancing {
    AlahliCalculator(data: $data) {
      EligibleLoanAmount AnnualPercentageRate EligibleFinancingTenorYears EligibleFinancingTenorMonths
      MonthlyInstalmentsDuringPersonalFinancingPeriod TenorDuringPersonalFinancingPeriodMonths
      MonthlyInstalmentsAfterPersonalFinancingMatures TenorAfterPersonalFinancingMonths
      MonthlyInstalmentsAfterRetirement TenorAfterRetirementMonths
      ResultDetails { name_ar name_en installment months }
    }
  }
}` as Document<'ALAHLI_CALCULATOR'>;
