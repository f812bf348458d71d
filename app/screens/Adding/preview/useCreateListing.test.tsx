import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { appStore } from '@/app/core/store';
import { getCurrentDraftAccessor, startOrResumeDraft, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { TarvikButton } from '@/ui-kit';
import { getUploadedMedia } from '../uploadedMedia';
import { useListingDraftValue } from '../useListingDraft';
import { useCreateListing } from './useCreateListing';

function Publish() {
  const values = useListingDraftValue((draft) => draft);
  const { createList, isLoading } = useCreateListing();
  const { user } = useUser();
  return (
    <TarvikButton
      title="Publish"
      disabled={!user || isLoading}
      onPress={() => createList({ ...values, ...getUploadedMedia(values) })}
    />
  );
}

/** Simulates leaving the preview and opening it again. */
function Reopened() {
  const [times, setTimes] = useState(0);
  return (
    <>
      <Publish key={times} />
      <TarvikButton title="Reopen" onPress={() => setTimes(times + 1)} />
    </>
  );
}

const draft = getCurrentDraftAccessor('request');

const press = async () => {
  const button = await screen.findByRole('button', { name: 'Publish', disabled: false });
  fireEvent.press(button);
  fireEvent.press(button);
};
const getSentVariables = async (name: string) =>
  (await server.requests(name)).map(({ variables }) => variables);

beforeEach(async () => {
  await server.reset();
  await renderWithProviders(<Reopened />, { as: 'owner' });
  draft.set({ category: 1, location: { lat: 24.7, lng: 46.7 }, area: '120', price: '30000' });
});

test('publishes one listing for two presses, and lets the user retry after an error', async () => {
  await server.fail({ match: 'createList', status: 500, once: true });
  await press();
  await waitFor(async () => expect(await getSentVariables('createList')).toHaveLength(1));
  expect(draft.read().price).toBe('30000');
  await press();
  await waitFor(() => expect(draft.read().price).toBeUndefined());
  expect(await getSentVariables('createList')).toHaveLength(2);
});

test.each([{}, { validatedDeedDetails: { rega_deed_id: '310000000001' } }])(
  'shows an error if the response lacks the listing, for a draft with %p',
  async (details) => {
    draft.set(details);
    await server.fail({ match: 'createList', body: '{"data":{"Listing":{"create":null}}}' });
    await press();
    expect(await screen.findByText(strings('error_something_wrong'))).toBeTruthy();
    expect(draft.read().price).toBe('30000');
  },
);

test('does not change the next draft when a listing is published late', async () => {
  const releaseResponse = await server.hold('createList');
  await press();
  await waitFor(async () => expect(await getSentVariables('createList')).toHaveLength(1));
  act(() => appStore.dispatch(startOrResumeDraft('request')));
  expect(draft.read().price).toBeUndefined();
  act(() => draft.set({ price: '45000' }));
  await releaseResponse();
  await screen.findByRole('button', { name: 'Publish', disabled: false });
  expect(draft.read().price).toBe('45000');
});

test('disables the publish button if the preview is reopened during the request', async () => {
  const releaseResponse = await server.hold('createList');
  await press();
  await waitFor(async () => expect(await getSentVariables('createList')).toHaveLength(1));
  fireEvent.press(screen.getByRole('button', { name: 'Reopen' }));
  expect(screen.getByRole('button', { name: 'Publish' })).toBeDisabled();
  await releaseResponse();
  await waitFor(() => expect(draft.read().price).toBeUndefined());
});

test.each([
  ['by its photos', [{ name: 'hall.jpg' }]],
  ['by its place, price, and area', []],
])('recognizes a listing whose response was lost %s, and does not publish it twice', async (_, imgs) => {
  draft.set({ imgs });
  const count = server.world.listings.size;
  await server.fail({ match: 'createList', isLost: true, once: true });
  await press();
  await screen.findByText(strings('network_error'));
  // A correction after the lost response is published too.
  draft.set({ price: '32000' });
  await press();
  await waitFor(() => expect(draft.read().price).toBeUndefined());
  expect(server.world.listings.size).toBe(count + 1);
  expect([...server.world.listings.values()].at(-1)).toMatchObject({ price: 32000 });
});

test('creates another listing after a lost response if all photos are different', async () => {
  draft.set({ imgs: [{ name: 'hall.jpg' }] });
  const count = server.world.listings.size;
  await server.fail({ match: 'createList', isLost: true, once: true });
  await press();
  await screen.findByText(strings('network_error'));
  draft.set({ imgs: [{ name: 'garden.jpg' }] });
  await press();
  await waitFor(() => expect(draft.read().price).toBeUndefined());
  expect(server.world.listings.size).toBe(count + 2);
});

test('does not create a listing twice if its deed could not be saved', async () => {
  const deed = {
    rega_deed_id: '310000000001',
    rega_deed_owner_id: '1044100002',
    rega_deed_owner_type: 'single_owner' as const,
    rega_contract_approver_birth_date: '1988-03-14',
  };
  draft.set({ validatedDeedDetails: deed });
  await server.fail({ match: 'upsertExtendedListing', status: 500, once: true });
  await press();
  await waitFor(async () => expect(await getSentVariables('upsertExtendedListing')).toHaveLength(1));
  const createdId = draft.read().sent?.id;

  draft.set({ price: '32000' });
  await press();
  await waitFor(() => expect(draft.read().price).toBeUndefined());
  expect(await getSentVariables('createList')).toHaveLength(1);
  expect(await getSentVariables('updateList')).toMatchObject([{ id: createdId, data: { price: 32000 } }]);
  expect(await getSentVariables('upsertExtendedListing')).toMatchObject([
    { id: createdId },
    { id: createdId, details: deed },
  ]);
});
