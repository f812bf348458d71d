import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/app/core/navigation';
import { strings, type TranslationKey } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { enterText, goBack, tap, tapEvenIfDisabled } from '@/testing/userActions';
import { NewContractDocumentationScreen } from './flow/NewContractDocumentationScreen';
import {
  buildAgreementTermsFromParties,
  convertCommissionsToNumbers,
  emptyParty,
  getRoleRules,
} from './flow/terms';
import { AllContractsDocumentationsScreen } from './list/AllContractsDocumentationsScreen';

const create = (account: 'broker' | 'newOwner') =>
  server.addAgreement(account, 'pending_agreement_information');

const choose = async (name: string) => fireEvent.press(await screen.findByRole('radio', { name }));
const findTitle = (title: TranslationKey) => screen.findByText(strings(title));

const open = (id: number, as: 'broker' | 'newOwner' = 'broker') =>
  renderWithProviders(<NewContractDocumentationScreen />, {
    as,
    route: 'NewContractDocumentationScreen',
    params: { id },
  });

beforeEach(() => server.reset());

describe('the terms of an agreement', () => {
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
    ['values of visible fields rather than hidden fields', {}, { second_commission: share }, 1.5, '22'],
    ['your power of attorney if only your role requires one', first, {}, 2, '11'],
    ['no commission for a role that is no longer selected', {}, {}, undefined, '22'],
  ])('contain %s', (_, firstRule, secondRule, broker_commission, poa_no) => {
    const terms = buildAgreementTermsFromParties(yours, others, { first: firstRule, second: secondRule });
    expect(convertCommissionsToNumbers(terms)).toMatchObject({
      broker_commission,
      poa_no,
      net_commission: undefined,
    });
  });

  test('have no rules for an unknown role', () => {
    expect(getRoleRules({}, yours, others)).toEqual({ first: {}, second: {} });
  });
});

test('continues an unfinished agreement, accepts its draft, and sends it', async () => {
  const id = create('broker');
  await open(id);
  await findTitle('agent_verification_contract_verification');
  await tap('next');

  await enterText('address', 'الرياض');
  await choose(strings('agent'));
  await enterText('deed_number', '09');
  await tap('next');
  await screen.findByText(strings('more_than_nine'));
  await choose(strings('broker'));
  await choose('2');
  await tap('next');

  await findTitle('agent_verification_other_info');
  await choose(strings('owner'));
  await enterText('full_name', 'خالد');
  await enterText('phone', '0400000002');
  await enterText('address', 'جدة');
  await tap('next');
  await screen.findByText(strings('field_error_phone'));
  await enterText('phone', ' 050 000 0002 ');
  await choose(strings('non_exclusive'));
  await server.fail({ match: 'getDraftHTMLAgreement', status: 500, once: true });
  await tap('next');

  // The user can't accept a draft that hasn't loaded.
  const pressCheckbox = async () => fireEvent.press(await screen.findByRole('checkbox'));
  await screen.findByText(strings('retry'));
  await pressCheckbox();
  await tapEvenIfDisabled('next');
  await tap('retry');
  await waitFor(() => expect(screen.queryByText(strings('retry'))).not.toBeOnTheScreen());
  expect((await screen.findByRole('checkbox')).props.accessibilityState?.checked ?? false).toBe(false);
  await pressCheckbox();

  // The checkbox stays checked when the user goes back and forward.
  goBack();
  await tap('next');
  await screen.findByText(strings('agent_verification_contract_review'));

  // While the agreement is being sent, earlier steps are locked, and the list can open the agreement again.
  const respond = await server.hold('addContractParties');
  const resetNavigation = jest.spyOn(navigationRef, 'reset');
  await tap('next');
  await waitFor(async () => expect(await server.requests('addContractParties')).toHaveLength(1));
  goBack();
  await enterText('full_name', 'سارة');
  expect(await screen.findByLabelText(strings('full_name'))).toHaveDisplayValue('خالد');
  const openAgain = StackActions.push('NewContractDocumentationScreen', { id });
  act(() => navigationRef.dispatch(openAgain));
  await findTitle('agent_verification_contract_verification');
  await respond();
  await screen.findByText(strings('agent_verification_agreement_successfully'));
  expect(resetNavigation).toHaveBeenCalledWith({ index: 0, routes: [{ name: 'MapScreen' }] });

  const [sentRequest, ...duplicates] = await server.requests('addContractParties');
  expect(duplicates).toEqual([]);
  expect(sentRequest?.variables).toEqual((await server.requests('getDraftHTMLAgreement')).at(-1)?.variables);
  expect(sentRequest?.variables).toMatchObject({
    contract_info: {
      first_type: 'broker',
      second_type: 'owner',
      broker_commission: 2,
      is_exclusive: false,
      second_phone_number: '0500000002',
    },
  });
});

test('opens the identity check only if the user is known to lack a verified identity', async () => {
  await server.fail({
    match: 'User.getIAMStatus',
    body: '{"data":{"User":{"getIAMStatus":null}}}',
    once: true,
  });
  const { opened } = await open(create('newOwner'), 'newOwner');
  await findTitle('agent_verification_contract_verification');
  await waitFor(async () => expect(await server.requests('User.getIAMStatus')).toHaveLength(1));
  expect(opened).toEqual([]);
  await tap('next');
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]).toEqual({
    name: 'IAMLoginScreen',
    params: { desiredService: 'agent_agreement', returnTo: 'NewContractDocumentationScreen' },
  });
});

test('loads an agreement again only after the user presses "Retry"', async () => {
  await server.fail({ match: 'getContractById', status: 500, once: true });
  await open(create('broker'));
  await screen.findByText(strings('retry'));
  expect(await server.requests('getContractById')).toHaveLength(1);
  await tap('retry');
  await findTitle('agent_verification_contract_verification');
});

test('loads 25 agreements in two pages', async () => {
  for (let count = 0; count < 25; count += 1) server.addAgreement('seeker');
  await renderWithProviders(<AllContractsDocumentationsScreen />, { as: 'seeker' });
  const getListRequests = async () =>
    (await server.requests('getMyContracts')).map(({ variables }) => variables);
  const number = new RegExp(strings('agent_verification_no'));
  const scrollToEnd = async () => {
    const [card] = await screen.findAllByText(number);
    await act(async () => card && fireEvent(card, 'endReached'));
  };
  await scrollToEnd();
  await waitFor(async () =>
    expect(await getListRequests()).toEqual([{ active: true }, { active: true, offset: 20 }]),
  );
  await waitFor(() => expect(screen.queryByRole('progressbar')).not.toBeOnTheScreen());
  await scrollToEnd();
  expect(await getListRequests()).toHaveLength(2);
});
