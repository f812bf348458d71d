import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { enterText, tap } from '@/testing/userActions';
import { AhaliCalculatorApplyFormScreen } from './AhaliCalculatorApplyFormScreen';
import { AhaliCalculatorResult } from './AhaliCalculatorResult';
import { AhaliCalculatorScreen } from './AhaliCalculatorScreen';

beforeEach(() => server.reset());

const birthDate = Date.UTC(1988, 2, 14);

const civilian = {
  data: {
    type: 'STANDARD',
    birth_date: birthDate,
    job: 'CIVILIAN',
    salary: '15000',
    monthly_obligations: '0',
  },
};

const offer = {
  EligibleLoanAmount: 1_250_000,
  AnnualPercentageRate: 4.85,
  EligibleFinancingTenorYears: null,
  EligibleFinancingTenorMonths: 24,
  MonthlyInstalmentsDuringPersonalFinancingPeriod: null,
  TenorDuringPersonalFinancingPeriodMonths: null,
  MonthlyInstalmentsAfterPersonalFinancingMatures: 1000.1,
  TenorAfterPersonalFinancingMonths: 3,
  MonthlyInstalmentsAfterRetirement: 500,
  TenorAfterRetirementMonths: 21,
  ResultDetails: [],
};

// Answers the question about a personal loan, which is the last question with these buttons.
const answerLoanQuestion = (answer: 'yes' | 'no') =>
  fireEvent.press(screen.getAllByRole('radio', { name: strings(answer) }).at(-1) as never);

test('sends a military rank and a personal loan only if the user has them', async () => {
  const { opened } = await renderWithProviders(<AhaliCalculatorScreen />, { route: 'AhaliCalculatorScreen' });
  fireEvent.press(screen.getByRole('button', { name: new RegExp(`^${strings('birth_date')}`) }));
  await tap('ok');
  await enterText('salary', '200001');
  await enterText('obligation', '0');
  await tap('military', 'radio');
  answerLoanQuestion('yes');
  await enterText('personal_loan_installment', '1,200');
  await enterText('personal_loan_months', '61');
  await tap('calculate_button');
  await screen.findByText(strings('error_less_than_number', { value: '200.000' }));
  expect(screen.getByText(strings('error_less_than_number', { value: 60 }))).toBeOnTheScreen();

  await enterText('salary', '200000');
  await enterText('personal_loan_months', '60');
  await tap('calculate_button');
  await waitFor(() => expect(opened).toHaveLength(1));
  const data = {
    type: 'STANDARD',
    birth_date: expect.any(Number),
    salary: '200000',
    monthly_obligations: '0',
  };
  expect(opened[0]).toMatchObject({
    name: 'AhaliCalculatorResult',
    params: {
      input: {
        data: {
          ...data,
          job: 'MILITARY',
          job_military_rank: 'CORPORAL',
          personal_financing_installment_amount: '1200',
          personal_financing_installment_months: '60',
        },
      },
    },
  });

  answerLoanQuestion('no');
  await tap('retiree', 'radio');
  await tap('calculate_button');
  await waitFor(async () => expect(await server.requests('alahliCalculator')).toHaveLength(2));
  const [, second] = await server.requests('alahliCalculator');
  expect(second?.variables).toEqual({ data: { ...data, job: 'RETIREE' } });

  await server.fail({ match: 'alahliCalculator', body: '{"data":{"HomeFinancing":null}}' });
  await tap('calculate_button');
  await screen.findByText(strings('error_something_wrong').trim());
  expect(opened).toHaveLength(2);
});

test('adds up the installments of an offer, and asks signed-out users to sign in before applying', async () => {
  const params = { input: civilian, result: offer };
  const { opened } = await renderWithProviders(<AhaliCalculatorResult />, {
    route: 'AhaliCalculatorResult',
    params,
  });
  expect(screen.getByText(`13,500.3 ${strings('sar')}`)).toBeOnTheScreen();
  expect(screen.getAllByText('-')).toHaveLength(3);
  expect(screen.queryByText(strings('personal_loan_months'))).toBeNull();
  await tap('apply_button');
  const name = 'AhaliCalculatorApplyFormScreen';
  expect(opened).toEqual([{ name: 'LoginScreen', params: { returnTo: name, returnToParams: params } }]);
});

test('sends the requested amount together with the values from the calculator', async () => {
  const route = 'AhaliCalculatorApplyFormScreen';
  const params = { input: civilian, result: offer };
  await renderWithProviders(<AhaliCalculatorApplyFormScreen />, { as: 'seeker', route, params });
  await enterText('id_number', '1044100001');
  await enterText('hint_full_name_here', 'Sara');
  await enterText('loan_amount', '800000');
  await tap('submit_request');
  await screen.findByText(strings('loan_submit_success'));
  const [request] = await server.requests('User.createLoan');
  expect(request).toMatchObject({ path: '/graphql' });
  expect(request?.variables).toEqual({
    loan: {
      name: 'Sara',
      phone: '500000001',
      info: '1044100001',
      category: 3,
      city: expect.any(Number),
      value: 800000,
      age: expect.any(Number),
      salary: 15000,
      job: 3,
      bank: 5,
      source: 5,
      down_payment: 0,
      allow_third_party: true,
    },
  });
});
