import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { appStore } from '@/app/core/store';
import { beginFlow, draftOf, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { server } from '@/testing/server';
import { TarvikButton } from '@/ui-kit';
import { postedMedia } from '../postedMedia';
import { useDraftValue } from '../useDraft';
import { useCreateListing } from './useCreateListing';

function Publish() {
  const values = useDraftValue((draft) => draft);
  const { createList, isLoading } = useCreateListing();
  const { user } = useUser();
  return (
    <TarvikButton
      title="Publish"
      disabled={!user || isLoading}
      onPress={() => createList({ ...values, ...postedMedia(values) })}
    />
  );
}

/** As the preview is when it was left and opened again. */
function Reopened() {
  const [times, setTimes] = useState(0);
  return (
    <>
      <Publish key={times} />
      <TarvikButton title="Reopen" onPress={() => setTimes(times + 1)} />
    </>
  );
}

const draft = draftOf('request');

const press = async () => {
  const button = await screen.findByRole('button', { name: 'Publish', disabled: false });
  fireEvent.press(button);
  fireEvent.press(button);
};
const sent = async (name: string) => (await server.requests(name)).map(({ variables }) => variables);

beforeEach(async () => {
  await server.reset();
  await draw(<Reopened />, { as: 'owner' });
  draft.set({ category: 1, location: { lat: 24.7, lng: 46.7 }, area: '120', price: '30000' });
});

test('two presses publish one listing, and a refused one can be published again', async () => {
  await server.fail({ match: 'createList', status: 500, once: true });
  await press();
  await waitFor(async () => expect(await sent('createList')).toHaveLength(1));
  expect(draft.read().price).toBe('30000');
  await press();
  await waitFor(() => expect(draft.read().price).toBeUndefined());
  expect(await sent('createList')).toHaveLength(2);
});

test.each([{}, { validatedDeedDetails: { rega_deed_id: '310000000001' } }])(
  'an answer without the listing is told as a failure, %p',
  async (details) => {
    draft.set(details);
    await server.fail({ match: 'createList', body: '{"data":{"Listing":{"create":null}}}' });
    await press();
    expect(await screen.findByText(strings('error_something_wrong'))).toBeTruthy();
    expect(draft.read().price).toBe('30000');
  },
);

test('a listing that is published late leaves the next draft alone', async () => {
  const publish = await server.hold('createList');
  await press();
  await waitFor(async () => expect(await sent('createList')).toHaveLength(1));
  act(() => appStore.dispatch(beginFlow('request')));
  expect(draft.read().price).toBeUndefined();
  act(() => draft.set({ price: '45000' }));
  await publish();
  await screen.findByRole('button', { name: 'Publish', disabled: false });
  expect(draft.read().price).toBe('45000');
});

test('a page that is opened again while its listing is published waits for it', async () => {
  const publish = await server.hold('createList');
  await press();
  await waitFor(async () => expect(await sent('createList')).toHaveLength(1));
  fireEvent.press(screen.getByRole('button', { name: 'Reopen' }));
  expect(screen.getByRole('button', { name: 'Publish' })).toBeDisabled();
  await publish();
  await waitFor(() => expect(draft.read().price).toBeUndefined());
});

test.each([
  ['by its photos', [{ name: 'hall.jpg' }]],
  ['by what it is', []],
])('a listing whose answer was lost is known %s, and not published twice', async (_, imgs) => {
  draft.set({ imgs });
  const count = server.world.listings.size;
  await server.fail({ match: 'createList', isLost: true, once: true });
  await press();
  await screen.findByText(strings('network_error'));
  // What was corrected since is not lost either.
  draft.set({ price: '32000' });
  await press();
  await waitFor(() => expect(draft.read().price).toBeUndefined());
  expect(server.world.listings.size).toBe(count + 1);
  expect([...server.world.listings.values()].at(-1)).toMatchObject({ price: 32000 });
});

test('what follows a lost answer under other photos is another home', async () => {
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

test('a listing whose deed was not stored is not created a second time', async () => {
  const deed = {
    rega_deed_id: '310000000001',
    rega_deed_owner_id: '1044100002',
    rega_deed_owner_type: 'single_owner' as const,
    rega_contract_approver_birth_date: '1988-03-14',
  };
  draft.set({ validatedDeedDetails: deed });
  await server.fail({ match: 'upsertExtendedListing', status: 500, once: true });
  await press();
  await waitFor(async () => expect(await sent('upsertExtendedListing')).toHaveLength(1));
  const createdId = draft.read().sent?.id;

  draft.set({ price: '32000' });
  await press();
  await waitFor(() => expect(draft.read().price).toBeUndefined());
  expect(await sent('createList')).toHaveLength(1);
  expect(await sent('updateList')).toMatchObject([{ id: createdId, data: { price: 32000 } }]);
  expect(await sent('upsertExtendedListing')).toMatchObject([
    { id: createdId },
    { id: createdId, details: deed },
  ]);
});
