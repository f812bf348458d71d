import { strings } from '@/app/texts';
import { TarvikTabView } from '@/ui-kit';
import { BookingRecordsList } from './BookingRecordsList';

export const BookingTabs = ({ isListingOwner }: { isListingOwner?: boolean }) => (
  <TarvikTabView
    items={[
      {
        title: strings('upcoming_booking'),
        component: <BookingRecordsList recordsType="upcoming" isListingOwner={isListingOwner} />,
      },
      {
        title: strings('all_booking'),
        component: <BookingRecordsList recordsType="all" isListingOwner={isListingOwner} />,
      },
    ]}
  />
);
