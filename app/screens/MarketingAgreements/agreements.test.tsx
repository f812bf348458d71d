import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/app/core/navigation';
import { strings, type TranslationKey } from '@/app/texts';
import { draw } from '@/testing/draw';
import { enter, goBack, tap, tapEvenIfDisabled } from '@/testing/fingers';
import { server } from '@/testing/server';
import { NewContractDocumentationScreen } from './flow/NewContractDocumentationScreen';
import { emptyParty, rulesFor, withNumbers, writeTerms } from './flow/terms';
import { AllContractsDocumentationsScreen } from './list/AllContractsDocumentationsScreen';

const create = (account: 'broker' | 'newOwner') => server.agree(account, 'pending_agreement_information');

const choose = async (name: string) => fireEvent.press(await screen.findByRole('radio', { name }));
const page = (title: TranslationKey) => screen.findByText(strings(title));

const open = (id: number, as: 'broker' | 'newOwner' = 'broker') =>
  draw(<NewContractDocumentationScreen />, { as, route: 'NewContractDocumentationScreen', params: { id } });

beforeEach(() => server.reset());

describe('terms', () => {
  const share = { name: 'broker_commission' as const };
  const yours = { ...emptyParty, first_type: 'broker', broker_commission: 2, poa_no: '11' };
  const others = { ...emptyParty, second_type: 'broker', broker_commission: '1.5', poa_no: '22' };
  const first = { first_commission: share, poa: true };

  test.each([
    [
      'your commission and the other party’s power of attorney',
      first,
      { second_commission: share, poa: true },
      2,
      '22',
    ],
    ['what is shown before what was left hidden', {}, { second_commission: share }, 1.5, '22'],
    ['your power of attorney when only yours is asked for', first, {}, 2, '11'],
    ['no commission of a former role', {}, {}, undefined, '22'],
  ])('hold %s', (_, firstRule, secondRule, broker_commission, poa_no) => {
    const terms = writeTerms(yours, others, { first: firstRule, second: secondRule });
    expect(withNumbers(terms)).toMatchObject({ broker_commission, poa_no, net_commission: undefined });
  });

  test('ask nothing of a role that the service does not know', () => {
    expect(rulesFor({}, yours, others)).toEqual({ first: {}, second: {} });
  });
});

test('an agreement that waits for its parties is gone on with, accepted as drafted, and sent', async () => {
  const id = create('broker');
  await open(id);
  await page('agent_verification_contract_verification');
  await tap('next');

  await enter('address', 'الرياض');
  await choose(strings('agent'));
  await enter('deed_number', '09');
  await tap('next');
  await screen.findByText(strings('more_than_nine'));
  await choose(strings('broker'));
  await choose('2');
  await tap('next');

  await page('agent_verification_other_info');
  await choose(strings('owner'));
  await enter('full_name', 'خالد');
  await enter('phone', '0400000002');
  await enter('address', 'جدة');
  await tap('next');
  await screen.findByText(strings('field_error_phone'));
  await enter('phone', ' 050 000 0002 ');
  await choose(strings('non_exclusive'));
  await server.fail({ match: 'getDraftHTMLAgreement', status: 500, once: true });
  await tap('next');

  // A text that nobody has seen cannot be accepted.
  const box = async () => fireEvent.press(await screen.findByRole('checkbox'));
  await screen.findByText(strings('retry'));
  await box();
  await tapEvenIfDisabled('next');
  await tap('retry');
  await waitFor(() => expect(screen.queryByText(strings('retry'))).not.toBeOnTheScreen());
  expect((await screen.findByRole('checkbox')).props.accessibilityState?.checked ?? false).toBe(false);
  await box();

  // The tick stays on the way back.
  goBack();
  await tap('next');
  await screen.findByText(strings('agent_verification_contract_review'));

  // While it is being sent, no earlier page takes a change, and it is opened once more from the list.
  const send = await server.hold('addContractParties');
  const left = jest.spyOn(navigationRef, 'reset');
  await tap('next');
  await waitFor(async () => expect(await server.requests('addContractParties')).toHaveLength(1));
  goBack();
  await enter('full_name', 'سارة');
  expect(await screen.findByLabelText(strings('full_name'))).toHaveDisplayValue('خالد');
  const again = StackActions.push('NewContractDocumentationScreen', { id });
  act(() => navigationRef.dispatch(again));
  await page('agent_verification_contract_verification');
  await send();
  await screen.findByText(strings('agent_verification_agreement_successfully'));
  expect(left).toHaveBeenCalledWith({ index: 0, routes: [{ name: 'MapScreen' }] });

  const [sent, ...more] = await server.requests('addContractParties');
  expect(more).toEqual([]);
  expect(sent?.variables).toEqual((await server.requests('getDraftHTMLAgreement')).at(-1)?.variables);
  expect(sent?.variables).toMatchObject({
    contract_info: {
      first_type: 'broker',
      second_type: 'owner',
      broker_commission: 2,
      is_exclusive: false,
      second_phone_number: '0500000002',
    },
  });
});

test('only whoever is known to lack a proven identity is led to the proof', async () => {
  await server.fail({
    match: 'User.getIAMStatus',
    body: '{"data":{"User":{"getIAMStatus":null}}}',
    once: true,
  });
  const { opened } = await open(create('newOwner'), 'newOwner');
  await page('agent_verification_contract_verification');
  await waitFor(async () => expect(await server.requests('User.getIAMStatus')).toHaveLength(1));
  expect(opened).toEqual([]);
  await tap('next');
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]).toEqual({
    name: 'IAMLoginScreen',
    params: { desiredService: 'agent_agreement', returnTo: 'NewContractDocumentationScreen' },
  });
});

test('an agreement that cannot be loaded is asked for again by a press alone', async () => {
  await server.fail({ match: 'getContractById', status: 500, once: true });
  await open(create('broker'));
  await screen.findByText(strings('retry'));
  expect(await server.requests('getContractById')).toHaveLength(1);
  await tap('retry');
  await page('agent_verification_contract_verification');
});

test('25 agreements come in two pages', async () => {
  for (let count = 0; count < 25; count += 1) server.agree('seeker');
  await draw(<AllContractsDocumentationsScreen />, { as: 'seeker' });
  const asked = async () => (await server.requests('getMyContracts')).map(({ variables }) => variables);
  const number = new RegExp(strings('agent_verification_no'));
  const toEnd = async () => {
    const [card] = await screen.findAllByText(number);
    await act(async () => card && fireEvent(card, 'endReached'));
  };
  await toEnd();
  await waitFor(async () => expect(await asked()).toEqual([{ active: true }, { active: true, offset: 20 }]));
  await waitFor(() => expect(screen.queryByRole('progressbar')).not.toBeOnTheScreen());
  await toEnd();
  expect(await asked()).toHaveLength(2);
});
