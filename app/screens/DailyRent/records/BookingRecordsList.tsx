import { StyleSheet } from 'react-native';
import { PagedList } from '@/app/components/lists';
import type { BookingRecord, BookingRecordsType } from '../operations';
import { BookingRecordCard } from './BookingRecordCard';
import { useMyBookingRecords } from './useMyBookingRecords';

interface BookingRecordsListProps {
  recordsType: BookingRecordsType;
  isListingOwner?: boolean;
}

const renderUserBooking = (record: BookingRecord) => <BookingRecordCard record={record} />;
const renderGuestBooking = (record: BookingRecord) => <BookingRecordCard record={record} isListingOwner />;

export const BookingRecordsList = (props: BookingRecordsListProps) => (
  <PagedList
    list={useMyBookingRecords(props)}
    renderRow={props.isListingOwner ? renderGuestBooking : renderUserBooking}
    contentContainerStyle={styles.list}
  />
);

const styles = StyleSheet.create({ list: { gap: 12, padding: 10 } });
