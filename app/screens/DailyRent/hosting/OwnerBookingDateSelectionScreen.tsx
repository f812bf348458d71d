import { ScrollView, StyleSheet, View } from 'react-native';
import { AppLayout, SubmitButton } from '@/app/components';
import { formatToCalendarDate } from '@/app/components/booking';
import { LoadingOrError } from '@/app/components/lists';
import { appConfig } from '@/app/core/config';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { useToday } from '@/platform/clock';
import { colors, FieldLock, TarvikCalendar, TarvikText } from '@/ui-kit';
import { IcalLinks } from './IcalLinks';
import { useBookingReservedDates } from './useBookingReservedDates';

export function OwnerBookingDateSelectionScreen() {
  const { listing } = useAppRoute<'OwnerBookingDateSelectionScreen'>().params;
  const today = useToday();
  const dates = useBookingReservedDates(listing.id);

  return (
    <AppLayout headerText={strings('reserved_days')} backgroundColor={colors.GRAY_01}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        {dates.isLoaded ? (
          <>
            <TarvikText textAlign="center" containerStyle={styles.hint}>
              {strings('select_days_to_mark_as_unavailable')}
            </TarvikText>
            <FieldLock isLocked={dates.isSending}>
              <TarvikCalendar
                locale={appConfig.lang}
                minDate={formatToCalendarDate(today)}
                markingType="custom"
                markedDates={{ ...dates.unavailableDates, ...dates.ownerReservedDates }}
                onDayPress={dates.onDayPressed}
                style={styles.calendar}
              />
              {/* Lock the iCal links too while the days are saved: the screen closes afterwards, together
                  with a half-filled form for a new link. */}
              <IcalLinks listingId={listing.id} />
            </FieldLock>
            <View style={styles.spacer} />
            <SubmitButton
              title={strings('confirm')}
              loading={dates.isUpdateLoading}
              onPress={dates.onSubmit}
            />
          </>
        ) : (
          <LoadingOrError request={dates.request} />
        )}
      </ScrollView>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  hint: { padding: 12 },
  calendar: { backgroundColor: colors.WHITE },
  spacer: { flexGrow: 1 },
});
