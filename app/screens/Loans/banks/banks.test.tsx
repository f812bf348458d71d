import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { RouteName } from '@/app/core/navigation';
import { strings, type TranslationKey } from '@/app/texts';
import { waitForResponses } from '@/testing/network';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { enterText, tap } from '@/testing/userActions';
import { calculateAge } from '../calculateAge';
import { AlinmaCalculatorScreen } from './AlinmaCalculatorScreen';
import { AljaziraCalculatorScreen } from './AljaziraScreens';
import { AlrajhiCalculatorScreen } from './AlrajhiCalculatorScreen';

beforeEach(() => server.reset());

const scroll = (wheel: string, row: number) =>
  fireEvent.scroll(screen.getByTestId(wheel), { nativeEvent: { contentOffset: { x: 0, y: row * 40 } } });

async function choose(field: TranslationKey, row: number) {
  fireEvent.press(screen.getByRole('button', { name: new RegExp(`^${strings(field)}`) }));
  scroll('TarvikDropdown-Picker-Dropdown', row);
  await tap('ok');
}

async function chooseBirthYear(year: number) {
  fireEvent.press(screen.getByRole('button', { name: new RegExp(`^${strings('birth_date')}`) }));
  scroll('wheel-day', 0);
  scroll('wheel-month', 0);
  scroll('wheel-year', year - 1940);
  await tap('ok');
}

async function getSentLoan() {
  await waitFor(async () => expect(await server.requests('User.createLoan')).toHaveLength(1));
  const [request] = await server.requests('User.createLoan');
  return (request?.variables as { loan?: object } | undefined)?.loan;
}

const applicant = { info: '1044100001', salary: 5000, value: 900000, city: 2 };

async function applyWith(element: ReactElement, route: RouteName) {
  await renderWithProviders(element, { as: 'seeker', route });
  await enterText('id_number', applicant.info);
  await enterText('property_value', '900000');
  await choose('city', 1);
}

const getKnownApplicant = () => {
  const { name, phone } = server.person('seeker');
  return { name, phone: String(phone) };
};

test('sends the age and category to Aljazira, and rejects a low salary', async () => {
  await applyWith(<AljaziraCalculatorScreen />, 'AljaziraCalculatorScreen');
  await enterText('salary', '4999');
  await enterText('salary_bank_name', 'SNB');
  await choose('property_type', 1);
  await chooseBirthYear(new Date().getFullYear() - 18);
  await tap('submit');
  await screen.findByText(strings('error_more_than_number', { value: 4999 }));
  expect(screen.getByText(strings('error_invalid_birth_date'))).toBeOnTheScreen();
  expect(await server.requests('User.createLoan')).toHaveLength(0);

  await enterText('salary', '5000');
  // The first day of 1970 is timestamp 0, which must be accepted as a birth date.
  await chooseBirthYear(1970);
  await tap('submit');
  expect(await getSentLoan()).toEqual({
    ...applicant,
    ...getKnownApplicant(),
    birth_date: 0,
    age: new Date().getFullYear() - 1970,
    category: 6,
    salary_bank: 'SNB',
    preferable_time: strings('morning'),
    job: 1,
    down_payment: 0,
    allow_third_party: true,
    bank: 12,
    source: 12,
  });
  await screen.findByText(strings('loan_submit_success'));
});

test('sends the employer to Alrajhi, but no fields of other banks', async () => {
  await applyWith(<AlrajhiCalculatorScreen />, 'AlrajhiCalculatorScreen');
  await enterText('salary', '5000');
  await enterText('employer_name', 'Municipality');
  await choose('property_type', 0);
  fireEvent.press(screen.getByRole('checkbox'));
  expect(screen.getByRole('button', { name: strings('submit') })).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox'));
  await tap('submit');
  await screen.findByText(strings('field_error_required'));
  await tap('semi_gov', 'radio');
  await tap('submit');
  expect(await getSentLoan()).toEqual({
    ...applicant,
    ...getKnownApplicant(),
    employer: 'Municipality',
    employer_sector: 'SEMI_GOV',
    category: 2,
    allow_third_party: true,
    bank: 13,
    source: 13,
  });
});

test('sends the request to Alinma even if the user refuses third parties', async () => {
  await applyWith(<AlinmaCalculatorScreen />, 'AlinmaCalculatorScreen');
  await enterText('id_number', '');
  for (const [field, text] of [
    ['name', 'Sara'],
    ['age', '34'],
    ['employer_name', 'School'],
    ['salary', '4000'],
    ['salary_bank_name', 'Alinma'],
  ] as const) {
    await enterText(field, text);
  }
  await tap('submit');
  await screen.findByText(strings('field_error_id'));
  await enterText('id_number', applicant.info);
  await tap('evening', 'radio');
  await tap('submit');
  await tap('no');
  expect(await getSentLoan()).toEqual({
    ...applicant,
    ...getKnownApplicant(),
    name: 'Sara',
    age: 34,
    employer: 'School',
    salary: 4000,
    salary_bank: 'Alinma',
    preferable_time: strings('evening'),
    category: 0,
    job: 1,
    down_payment: 0,
    allow_third_party: false,
    bank: 11,
    source: 11,
  });
});

test('loads the cities again after an error, and keeps the entered text', async () => {
  await server.fail({ match: '/files/files/ALINMA_CITIES.json', status: 500, once: true });
  await renderWithProviders(<AljaziraCalculatorScreen />, { route: 'AljaziraCalculatorScreen' });
  await enterText('name', 'Sara');
  await tap('retry');
  await waitForResponses();
  await choose('city', 1);
  await screen.findByText('أبو عريش');
  expect(screen.getByLabelText(strings('name'))).toHaveDisplayValue('Sara');
});

test('increases the age on the birthday', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 5, 12) });
  const born = (year: number, day = 5) => Date.UTC(year, 2, day);
  const ages = [born(2005), born(2005, 6), born(1956), born(1955)].map(calculateAge);
  jest.useRealTimers();
  expect(ages).toEqual([21, 20, 70, 71]);
});
