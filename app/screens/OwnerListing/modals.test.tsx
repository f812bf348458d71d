import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, useState } from 'react';
import { Text } from 'react-native';
import { appStore } from '@/app/core/store';
import type { ShownListing } from '@/app/domain';
import { openGlobalModal } from '@/app/state';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import { server } from '@/testing/server';
import { OwnerNotesModal } from './notes/OwnerNotesModal';
import { OwnerListingScreen } from './OwnerListingScreen';
import { GroupHousingLicenseModal } from './reports/GroupHousingLicenseModal';
import { ReportAnnoyingCallModal } from './reports/ReportAnnoyingCallModal';

function ownListing() {
  const { user_id } = server.person('broker');
  const found = [...server.world.listings.values()].find((listing) => listing.user_id === user_id);
  return { id: found?.id } as ShownListing;
}

function Toggled({ children }: PropsWithChildren) {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <Text onPress={() => setIsOpen(!isOpen)}>toggle</Text>
      {isOpen && children}
    </>
  );
}

beforeEach(() => server.reset());

test('a note is typed where the stored one is known, and saved once', async () => {
  const load = await server.hold('getAttachments');
  await draw(<OwnerNotesModal listing={ownListing()} />, { as: 'broker' });
  const text = screen.getByPlaceholderText(strings('type_here'));
  expect(text).toBeDisabled();
  await load();
  await waitFor(() => expect(text).toBeEnabled());
  fireEvent.changeText(text, 'The key is with the guard');
  const save = () => screen.getByRole('button', { name: strings('save_attachment') });
  fireEvent.press(save());
  fireEvent.press(save());
  fireEvent.press(await screen.findByRole('button', { name: strings('update_attachment') }));
  await waitFor(async () => expect(await server.requests('Listing.updateAttachment')).toHaveLength(1));
  expect(await server.requests('Listing.addAttachment')).toHaveLength(1);
  expect(text.props.value).toBe('The key is with the guard');
});

test('notes that were closed during a save are loaded before the next one', async () => {
  await draw(
    <Toggled>
      <OwnerNotesModal listing={ownListing()} />
    </Toggled>,
    { as: 'broker' },
  );
  const text = screen.getByPlaceholderText(strings('type_here'));
  await waitFor(() => expect(text).toBeEnabled());
  fireEvent.changeText(text, 'Ring twice');
  const titles = [strings('save_attachment'), strings('update_attachment')];
  const save = () => screen.getByRole('button', { name: new RegExp(`^(${titles.join('|')})$`) });
  const store = await server.hold('Listing.addAttachment');
  fireEvent.press(save());
  fireEvent.press(screen.getByText('toggle'));
  await store();
  await screen.findByText(strings('save_success'));
  const load = await server.hold('getAttachments');
  fireEvent.press(screen.getByText('toggle'));
  expect(save()).toBeDisabled();
  await load();
  await screen.findByDisplayValue('Ring twice');
  expect(save()).toBeEnabled();
});

test('a reported call needs a number, and a reason of its own only where none fits', async () => {
  const listing = ownListing();
  await draw(<ReportAnnoyingCallModal listing={listing} />, { as: 'broker' });
  const send = () => screen.getByRole('button', { name: strings('send') });
  fireEvent.changeText(screen.getByPlaceholderText(strings('enter_here')), '0551234567');
  fireEvent.press(screen.getAllByRole('checkbox').at(-1) ?? send());
  expect(send()).toBeDisabled();
  fireEvent.press(screen.getByText(strings('fraud')));
  fireEvent.press(send());
  await waitFor(async () => {
    const [sent] = await server.requests('Report.reportAnnoyingCall');
    expect(sent?.variables).toMatchObject({ listingId: listing.id, reason: 'FRAUD', note: 'FRAUD' });
  });
});

test('a report that is taken late does not close the form opened since', async () => {
  const listing = ownListing();
  await draw(
    <Toggled>
      <ReportAnnoyingCallModal listing={listing} />
    </Toggled>,
    { as: 'broker' },
  );
  fireEvent.changeText(screen.getByPlaceholderText(strings('enter_here')), '0551234567');
  const take = await server.hold('Report.reportAnnoyingCall');
  fireEvent.press(screen.getByRole('button', { name: strings('send') }));
  fireEvent.press(screen.getByText('toggle'));
  fireEvent.press(screen.getByText('toggle'));
  act(() => {
    appStore.dispatch(openGlobalModal({ type: 'report-annoying-calls', params: { listing } }));
  });
  await take();
  expect(appStore.getState().general.isGlobalModalOpen).toBe(true);
});

test('a licence marks the page also when its form was closed during the check', async () => {
  const listing = ownListing();
  await draw(
    <>
      <OwnerListingScreen />
      <Toggled>
        <GroupHousingLicenseModal listing={listing} />
      </Toggled>
    </>,
    { as: 'broker', route: 'OwnerListingScreen', params: { listingId: listing.id } },
  );
  await screen.findByRole('button', { name: strings('refresh_ad') });
  fireEvent.changeText(screen.getByPlaceholderText(strings('add_gh_screen_license_id')), '123');
  const check = await server.hold('Listing.addGroupHousing');
  await tap('add_gh_screen_check');
  fireEvent.press(screen.getByText('toggle'));
  await check();
  expect(await screen.findByText(strings('listing_with_gh_id_msg'))).toBeTruthy();
});
