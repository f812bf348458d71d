import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { RouteName } from '@/app/core/navigation';
import { strings, type TranslationKey } from '@/app/texts';
import { draw } from '@/testing/draw';
import { enter, tap } from '@/testing/fingers';
import { settle } from '@/testing/network';
import { server } from '@/testing/server';
import { ageOf } from '../ageOf';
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

async function bear(year: number) {
  fireEvent.press(screen.getByRole('button', { name: new RegExp(`^${strings('birth_date')}`) }));
  scroll('wheel-day', 0);
  scroll('wheel-month', 0);
  scroll('wheel-year', year - 1940);
  await tap('ok');
}

async function sentLoan() {
  await waitFor(async () => expect(await server.requests('User.createLoan')).toHaveLength(1));
  const [order] = await server.requests('User.createLoan');
  return (order?.variables as { loan?: object } | undefined)?.loan;
}

const applicant = { info: '1044100001', salary: 5000, value: 900000, city: 2 };

async function applyWith(screenOf: ReactElement, route: RouteName) {
  await draw(screenOf, { as: 'seeker', route });
  await enter('id_number', applicant.info);
  await enter('property_value', '900000');
  await choose('city', 1);
}

const known = () => {
  const { name, phone } = server.person('seeker');
  return { name, phone: String(phone) };
};

test('Aljazira gets the age and the category, of those who earn enough', async () => {
  await applyWith(<AljaziraCalculatorScreen />, 'AljaziraCalculatorScreen');
  await enter('salary', '4999');
  await enter('salary_bank_name', 'SNB');
  await choose('property_type', 1);
  await bear(new Date().getFullYear() - 18);
  await tap('submit');
  await screen.findByText(strings('error_more_than_number', { value: 4999 }));
  expect(screen.getByText(strings('error_invalid_birth_date'))).toBeOnTheScreen();
  expect(await server.requests('User.createLoan')).toHaveLength(0);

  await enter('salary', '5000');
  // The first instant that a clock knows is a birthday like any other.
  await bear(1970);
  await tap('submit');
  expect(await sentLoan()).toEqual({
    ...applicant,
    ...known(),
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

test('Alrajhi gets the employer and none of the rest', async () => {
  await applyWith(<AlrajhiCalculatorScreen />, 'AlrajhiCalculatorScreen');
  await enter('salary', '5000');
  await enter('employer_name', 'Municipality');
  await choose('property_type', 0);
  fireEvent.press(screen.getByRole('checkbox'));
  expect(screen.getByRole('button', { name: strings('submit') })).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox'));
  await tap('submit');
  await screen.findByText(strings('field_error_required'));
  await tap('semi_gov', 'radio');
  await tap('submit');
  expect(await sentLoan()).toEqual({
    ...applicant,
    ...known(),
    employer: 'Municipality',
    employer_sector: 'SEMI_GOV',
    category: 2,
    allow_third_party: true,
    bank: 13,
    source: 13,
  });
});

test('Alinma gets the request without the help of partners too', async () => {
  await applyWith(<AlinmaCalculatorScreen />, 'AlinmaCalculatorScreen');
  await enter('id_number', '');
  for (const [field, text] of [
    ['name', 'Sara'],
    ['age', '34'],
    ['employer_name', 'School'],
    ['salary', '4000'],
    ['salary_bank_name', 'Alinma'],
  ] as const) {
    await enter(field, text);
  }
  await tap('submit');
  await screen.findByText(strings('field_error_id'));
  await enter('id_number', applicant.info);
  await tap('evening', 'radio');
  await tap('submit');
  await tap('no');
  expect(await sentLoan()).toEqual({
    ...applicant,
    ...known(),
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

test('cities that did not load can be asked for again, with what was typed in place', async () => {
  await server.fail({ match: '/files/files/ALINMA_CITIES.json', status: 500, once: true });
  await draw(<AljaziraCalculatorScreen />, { route: 'AljaziraCalculatorScreen' });
  await enter('name', 'Sara');
  await tap('retry');
  await settle();
  await choose('city', 1);
  await screen.findByText('أبو عريش');
  expect(screen.getByLabelText(strings('name'))).toHaveDisplayValue('Sara');
});

test('a year of age is complete on the birthday', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 5, 12) });
  const born = (year: number, day = 5) => Date.UTC(year, 2, day);
  const ages = [born(2005), born(2005, 6), born(1956), born(1955)].map(ageOf);
  jest.useRealTimers();
  expect(ages).toEqual([21, 20, 70, 71]);
});
