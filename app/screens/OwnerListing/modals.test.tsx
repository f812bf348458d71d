import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import type { ShownListing } from '@/app/screens/Listing';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { server } from '@/testing/server';
import { OwnerNotesModal } from './notes/OwnerNotesModal';
import { ReportAnnoyingCallModal } from './reports/ReportAnnoyingCallModal';

function ownListing() {
  const { user_id } = server.person('broker');
  const found = [...server.world.listings.values()].find((listing) => listing.user_id === user_id);
  return { id: found?.id } as ShownListing;
}

test('a note typed before the stored one comes stays, and is saved once', async () => {
  await server.fail({ match: 'getAttachments', delay: 500, once: true });
  await draw(<OwnerNotesModal listing={ownListing()} />, { as: 'broker' });
  const text = screen.getByPlaceholderText(strings('type_here'));
  fireEvent.changeText(text, 'The key is with the guard');
  const save = () => screen.getByRole('button', { name: strings('save_attachment') });
  expect(save()).toBeDisabled();
  await waitFor(() => expect(save()).toBeEnabled());
  fireEvent.press(save());
  fireEvent.press(save());
  fireEvent.press(await screen.findByRole('button', { name: strings('update_attachment') }));
  await waitFor(async () => expect(await server.requests('Listing.updateAttachment')).toHaveLength(1));
  expect(await server.requests('Listing.addAttachment')).toHaveLength(1);
  expect(text.props.value).toBe('The key is with the guard');
});

test('notes that were closed during a save are loaded before the next one', async () => {
  const listing = ownListing();
  function Notes() {
    const [isOpen, setIsOpen] = useState(true);
    return (
      <>
        <Text onPress={() => setIsOpen(!isOpen)}>toggle</Text>
        {isOpen && <OwnerNotesModal listing={listing} />}
      </>
    );
  }
  await draw(<Notes />, { as: 'broker' });
  fireEvent.changeText(screen.getByPlaceholderText(strings('type_here')), 'Ring twice');
  const titles = [strings('save_attachment'), strings('update_attachment')];
  const save = () => screen.getByRole('button', { name: new RegExp(`^(${titles.join('|')})$`) });
  await waitFor(() => expect(save()).toBeEnabled());
  await server.fail({ match: 'Listing.addAttachment', delay: 300, once: true });
  fireEvent.press(save());
  fireEvent.press(screen.getByText('toggle'));
  await screen.findByText(strings('save_success'));
  await server.fail({ match: 'getAttachments', delay: 300, once: true });
  fireEvent.press(screen.getByText('toggle'));
  expect(save()).toBeDisabled();
  await waitFor(() => expect(save()).toBeEnabled());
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
