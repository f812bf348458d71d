import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, useState } from 'react';
import { Image, Text } from 'react-native';
import { addAttachment } from '@/app/api/listing';
import { appConfig } from '@/app/core/config';
import { queryClient } from '@/app/core/queryClient';
import { appStore } from '@/app/core/store';
import type { ShownListing } from '@/app/domain';
import { openGlobalModal } from '@/app/state';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { tap } from '@/testing/userActions';
import { SingleImagePicker } from '@/ui-kit';
import { OwnerNotesModal } from './notes/OwnerNotesModal';
import { OwnerListingScreen } from './OwnerListingScreen';
import { GroupHousingLicenseModal } from './reports/GroupHousingLicenseModal';
import { ReportAnnoyingCallModal } from './reports/ReportAnnoyingCallModal';

function ownListing() {
  const { user_id } = server.person('broker');
  const listing = [...server.world.listings.values()].find((item) => item.user_id === user_id);
  return { id: listing?.id } as ShownListing;
}

function WithToggle({ children }: PropsWithChildren) {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      <Text onPress={() => setIsOpen(!isOpen)}>toggle</Text>
      {isOpen && children}
    </>
  );
}

beforeEach(() => server.reset());

test('enables the note input after the stored note has loaded, and saves a note once', async () => {
  const load = await server.hold('getAttachments');
  await renderWithProviders(<OwnerNotesModal listing={ownListing()} />, { as: 'broker' });
  const text = screen.getByPlaceholderText(strings('type_here'));
  expect(text).toBeDisabled();
  await load();
  await waitFor(() => expect(text).toBeEnabled());
  fireEvent.changeText(text, 'The key is with the guard');
  const save = () => screen.getByRole('button', { name: strings('save_attachment') });
  fireEvent.press(save());
  fireEvent.press(save());
  fireEvent.press(await screen.findByRole('button', { name: strings('update_attachment'), busy: false }));
  await waitFor(async () => expect(await server.requests('Listing.updateAttachment')).toHaveLength(1));
  expect(await server.requests('Listing.addAttachment')).toHaveLength(1);
  expect(text.props.value).toBe('The key is with the guard');
});

/** Opens the notes with a button that closes and reopens them, and writes a note without saving it. */
async function writeClosableNote(note: string) {
  await renderWithProviders(
    <WithToggle>
      <OwnerNotesModal listing={ownListing()} />
    </WithToggle>,
    { as: 'broker' },
  );
  const field = screen.getByPlaceholderText(strings('type_here'));
  await waitFor(() => expect(field).toBeEnabled());
  fireEvent.changeText(field, note);
}

test('reloads notes that were closed during a save before the user can save again', async () => {
  await writeClosableNote('Ring twice');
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

test('notes that are reopened during a save show the saved text, even if reloading fails', async () => {
  await writeClosableNote('Ring twice');
  const field = () => screen.getByPlaceholderText(strings('type_here'));
  const store = await server.hold('Listing.addAttachment');
  fireEvent.press(screen.getByRole('button', { name: strings('save_attachment') }));
  fireEvent.press(screen.getByText('toggle'));
  fireEvent.press(screen.getByText('toggle'));
  await waitFor(() =>
    expect(queryClient.getQueriesData({ queryKey: ['fetchAttachments'] })).toMatchObject([[{}, []]]),
  );
  expect(field()).toBeDisabled();
  await server.fail({ match: 'getAttachments', status: 500 });
  await store();
  await waitFor(() => expect(field()).toBeEnabled());
  expect(field()).toHaveProp('value', 'Ring twice');
});

test('a saved picture is loaded with the header that the server requires, and disappears when it is deleted', async () => {
  const listing = ownListing();
  await renderWithProviders(<OwnerNotesModal listing={listing} />, { as: 'broker' });
  await addAttachment({ listing_id: listing.id, attachment_name: 'image', content: 'key.jpg' });
  await act(() => queryClient.invalidateQueries({ queryKey: ['fetchAttachments'] }));
  const getPickers = () => screen.UNSAFE_getAllByType(SingleImagePicker);
  await waitFor(() => expect(getPickers()).toHaveLength(2));
  expect(screen.UNSAFE_getByType(Image).props.headers).toEqual({ Referer: appConfig.imageReferer });
  const reload = await server.hold('getAttachments');
  act(() => getPickers().at(-1)?.props.onDeletePress?.());
  await waitFor(() => expect(getPickers()).toHaveLength(1));
  await reload();
});

test('requires a phone number to report a call, and a note only for the reason "other"', async () => {
  const listing = ownListing();
  await renderWithProviders(<ReportAnnoyingCallModal listing={listing} />, { as: 'broker' });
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

test('does not close a form that was opened after an earlier report was sent', async () => {
  const listing = ownListing();
  await renderWithProviders(
    <WithToggle>
      <ReportAnnoyingCallModal listing={listing} />
    </WithToggle>,
    { as: 'broker' },
  );
  fireEvent.changeText(screen.getByPlaceholderText(strings('enter_here')), '0551234567');
  const respond = await server.hold('Report.reportAnnoyingCall');
  fireEvent.press(screen.getByRole('button', { name: strings('send') }));
  fireEvent.press(screen.getByText('toggle'));
  fireEvent.press(screen.getByText('toggle'));
  act(() => {
    appStore.dispatch(openGlobalModal({ type: 'report-annoying-calls', params: { listing } }));
  });
  await respond();
  expect(appStore.getState().general.isGlobalModalOpen).toBe(true);
});

test('shows the license badge on the listing even if the form was closed during the check', async () => {
  const listing = ownListing();
  await renderWithProviders(
    <>
      <OwnerListingScreen />
      <WithToggle>
        <GroupHousingLicenseModal listing={listing} />
      </WithToggle>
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
