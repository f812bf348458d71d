import { StyleSheet } from 'react-native';
import { PagedList } from '@/app/components/lists';
import type { BookingRecord, RecordsType } from '../operations';
import { BookingRecordCard } from './BookingRecordCard';
import { useMyBookingRecords } from './useMyBookingRecords';

interface BookingRecordsListProps {
  recordsType: RecordsType;
  isListingOwner?: boolean;
}

const renderStay = (record: BookingRecord) => <BookingRecordCard record={record} />;
const renderVisit = (record: BookingRecord) => <BookingRecordCard record={record} isListingOwner />;

export const BookingRecordsList = (props: BookingRecordsListProps) => (
  <PagedList
    list={useMyBookingRecords(props)}
    renderRow={props.isListingOwner ? renderVisit : renderStay}
    contentContainerStyle={styles.list}
  />
);

const styles = StyleSheet.create({ list: { gap: 12, padding: 10 } });
