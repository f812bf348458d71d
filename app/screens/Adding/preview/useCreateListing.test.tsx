import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { appStore, useAppSelector } from '@/app/core/store';
import {
  emptyNewListing,
  setCategory,
  updateDeedDetails,
  updateFieldValue,
  updateListingLocation,
  useUser,
} from '@/app/state';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { server } from '@/testing/server';
import { TarvikButton } from '@/ui-kit';
import { useCreateListing } from './useCreateListing';

function Publish() {
  const draft = useAppSelector((state) => state.newListing);
  const { createList, isLoading } = useCreateListing();
  const { user } = useUser();
  return <TarvikButton title="Publish" disabled={!user || isLoading} onPress={() => createList(draft)} />;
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

const set = (field: string, value: unknown) => appStore.dispatch(updateFieldValue({ field, value }));

const press = async () => {
  const button = await screen.findByRole('button', { name: 'Publish', disabled: false });
  fireEvent.press(button);
  fireEvent.press(button);
};
const sent = async (name: string) => (await server.requests(name)).map(({ variables }) => variables);

beforeEach(async () => {
  await server.reset();
  await draw(<Reopened />, { as: 'owner' });
  appStore.dispatch(setCategory({ category: 1 }));
  appStore.dispatch(updateListingLocation({ location: { lat: 24.7, lng: 46.7 } }));
  set('price', '30000');
});

test('two presses publish one listing, and a refused one can be published again', async () => {
  await server.fail({ match: 'createList', status: 500, once: true });
  await press();
  await waitFor(async () => expect(await sent('createList')).toHaveLength(1));
  expect(appStore.getState().newListing.price).toBe('30000');
  await press();
  await waitFor(() => expect(appStore.getState().newListing.price).toBeUndefined());
  expect(await sent('createList')).toHaveLength(2);
});

test.each([{ validatedDeedDetails: null }, { validatedDeedDetails: { rega_deed_id: '310000000001' } }])(
  'an answer without the listing is told as a failure, %p',
  async (details) => {
    appStore.dispatch(updateDeedDetails({ details }));
    await server.fail({ match: 'createList', body: '{"data":{"Listing":{"create":null}}}' });
    await press();
    expect(await screen.findByText(strings('error_something_wrong'))).toBeTruthy();
    expect(appStore.getState().newListing.price).toBe('30000');
  },
);

test('a listing that is published late leaves the next draft alone', async () => {
  const publish = await server.hold('createList');
  await press();
  await waitFor(async () => expect(await sent('createList')).toHaveLength(1));
  appStore.dispatch(emptyNewListing());
  set('price', '45000');
  await publish();
  await screen.findByRole('button', { name: 'Publish', disabled: false });
  expect(appStore.getState().newListing.price).toBe('45000');
});

test('a page that is opened again while its listing is published waits for it', async () => {
  const publish = await server.hold('createList');
  await press();
  await waitFor(async () => expect(await sent('createList')).toHaveLength(1));
  fireEvent.press(screen.getByRole('button', { name: 'Reopen' }));
  expect(screen.getByRole('button', { name: 'Publish' })).toBeDisabled();
  await publish();
  await waitFor(() => expect(appStore.getState().newListing.price).toBeUndefined());
});

test('a listing whose deed was not stored is not created a second time', async () => {
  const deed = {
    rega_deed_id: '310000000001',
    rega_deed_owner_id: '1044100002',
    rega_deed_owner_type: 'single_owner',
    rega_contract_approver_birth_date: '1988-03-14',
  };
  appStore.dispatch(updateDeedDetails({ details: { validatedDeedDetails: deed } }));
  await server.fail({ match: 'upsertExtendedListing', status: 500, once: true });
  await press();
  await waitFor(async () => expect(await sent('upsertExtendedListing')).toHaveLength(1));
  const { createdId } = appStore.getState().newListing;

  set('price', '32000');
  await press();
  await waitFor(() => expect(appStore.getState().newListing.price).toBeUndefined());
  expect(await sent('createList')).toHaveLength(1);
  expect(await sent('updateList')).toMatchObject([{ id: createdId, data: { price: 32000 } }]);
  expect(await sent('upsertExtendedListing')).toMatchObject([
    { id: createdId },
    { id: createdId, details: deed },
  ]);
});
