import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import { server } from '@/testing/server';
import type { ShownListing } from '../types';
import { ReportListingModal } from './ReportListingModal';

test.each([
  ['leads to the map', false, 1],
  ['leaves whoever has closed its form where they are', true, 0],
])('a report %s', async (_, isClosed, resets) => {
  const listing = { id: [...server.world.listings.keys()][0] } as ShownListing;
  let close = () => {};
  function Drawer() {
    const [isOpen, setIsOpen] = useState(true);
    close = () => setIsOpen(false);
    return isOpen && <ReportListingModal listing={listing} />;
  }
  const { opened } = await draw(<Drawer />, { as: 'seeker', route: 'ListingScreen', params: {} });
  const take = await server.hold('Report.create');
  fireEvent.press(screen.getByText(strings('expired_listing')));
  await tap('report_ad');
  if (isClosed) act(close);
  await take();
  expect(opened).toHaveLength(resets);
});
