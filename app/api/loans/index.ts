import type { Variables } from '@/contract/document';
import { sendOrThrowDuplicateWarning } from '../createWithoutDuplicates';
import { type ApiResult, runMutation, runQuery } from '../graphql';
import { ALAHLI_CALCULATOR, CREATE_GENERIC_LOAN, CREATE_IFRAME_APPLICATION, CREATE_LOAN } from './documents';

export { bankCitiesQuery } from './bankCities';

export type Loan = NonNullable<Variables<'CREATE_LOAN'>['loan']>;
export type LoanObligation = Variables<'CREATE_GENERIC_LOAN'>['data']['obligation_details'][number];

export const createLoan = (loan: Variables<'CREATE_LOAN'>) =>
  sendOrThrowDuplicateWarning(['createLoan', loan.loan?.bank], () =>
    runMutation('open', CREATE_LOAN, ({ User }) => User.createLoan !== false, loan),
  );

export const createGenericLoan = (application: Variables<'CREATE_GENERIC_LOAN'>) =>
  sendOrThrowDuplicateWarning(['createGenericLoan', application.data.listing_id], () =>
    runMutation(
      'auth',
      CREATE_GENERIC_LOAN,
      ({ BankLoans }) => BankLoans.genericApplication !== false,
      application,
    ),
  );

export const createIframeApplication = (listing: Variables<'CREATE_IFRAME_APPLICATION'>) =>
  runQuery('auth', CREATE_IFRAME_APPLICATION, ({ BankLoans }) => BankLoans.createIframeApplication, listing);

export const alahliCalculator = (input: Variables<'ALAHLI_CALCULATOR'>) =>
  runQuery('open', ALAHLI_CALCULATOR, ({ HomeFinancing }) => HomeFinancing.AlahliCalculator, input);

export type AlahliLoan = ApiResult<typeof alahliCalculator>;
export type AlahliLoanInput = Variables<'ALAHLI_CALCULATOR'>['data'];
