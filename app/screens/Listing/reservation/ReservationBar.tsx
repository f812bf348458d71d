import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ecensGATracker } from '@/app/api/analytics';
import type { BookingPrice } from '@/app/api/dailyRent';
import { BookingCalendarBottomModal, formatBookingDateRange } from '@/app/components/booking';
import { formatAnalyticsDate } from '@/app/core/analytics';
import { logAdjustEvent } from '@/app/core/attribution';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import { formatRiyals, type ShownListing } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { type CalendarDay, colors, TarvikButton, TarvikText, underline } from '@/ui-kit';
import { FloatingBar } from './FloatingBar';

interface Stay {
  checkIn?: CalendarDay;
  checkOut?: CalendarDay;
  price?: BookingPrice | null;
}

function useSearchedDates() {
  const from = useAppSelector((state) => state.filter.dailyRentFilter?.bookingCheckInTimestamp);
  const to = useAppSelector((state) => state.filter.dailyRentFilter?.bookingCheckOutTimestamp);
  return from && to ? ([from, to] as const) : undefined;
}

function useReserve(listing: ShownListing, { checkIn, checkOut, price }: Stay) {
  const { navigate } = useAppNavigation();
  const { params } = useAppRoute<'ListingScreen'>();
  const { user } = useUser();

  return () => {
    if (!user) {
      // Returns to the visible listing after sign-in. The screen may have been opened with another listing.
      const returnToParams = { ...params, listingId: undefined, listing };
      return navigate('LoginScreen', { returnTo: 'ListingScreen', returnToParams });
    }
    const value = price?.discounted_price ?? 0;
    logAdjustEvent('add_to_cart', { currency: 'SAR', value, items: [listing] }, { item_ids: [listing.id] });
    ecensGATracker().logAddToCart(listing, value);
    navigate('BookingConfirmationScreen', { listing, checkInDate: checkIn, checkOutDate: checkOut });
  };
}

function StayText({ checkIn, checkOut, price, onPress }: Stay & { onPress: () => void }) {
  if (!checkIn || !checkOut || !price?.discounted_price) {
    return (
      <View style={styles.stay}>
        <TarvikText type="body-3" fontWeight="regular">
          {strings('choose_date_to_see_price')}
        </TarvikText>
      </View>
    );
  }
  const { discounted_price, total_price } = price;
  return (
    <Pressable style={styles.stay} accessibilityRole="button" onPress={onPress}>
      <View style={styles.line}>
        <TarvikText type="body-3" fontWeight="regular">
          {formatBookingDateRange(checkIn.timestamp, checkOut.timestamp)}
        </TarvikText>
        <TarvikText type="body-3" fontWeight="regular" color={colors.BLUE} customStyle={styles.edit}>
          {strings('edit')}
        </TarvikText>
      </View>
      <View style={styles.line}>
        <TarvikText type="subtitle-3" color={colors.PRIMARY_07}>
          {formatRiyals(discounted_price)}
        </TarvikText>
        {total_price !== discounted_price && (
          <TarvikText type="body-3" color={colors.GRAY_05} customStyle={styles.struck}>
            {formatRiyals(total_price)}
          </TarvikText>
        )}
      </View>
    </Pressable>
  );
}

/**
 * Lets the user choose dates for a daily rental and reserve it. Must remount (`key={listing.id}`) when the
 * listing changes.
 */
export function ReservationBar({ listing }: { listing: ShownListing }) {
  const [stay, setStay] = useState<Stay>({});
  const [isPriceLoading, setIsPriceLoading] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  const reserve = useReserve(listing, stay);
  const open = () => setIsOpen(true);
  const isReady = Boolean(stay.checkIn && stay.checkOut && stay.price);

  function choose(checkIn?: CalendarDay, checkOut?: CalendarDay, price?: BookingPrice | null) {
    setStay({ checkIn, checkOut, price });
    if (!checkIn || !checkOut || !price) return;
    const [start, end] = [checkIn, checkOut].map(({ timestamp }) => formatAnalyticsDate(timestamp ?? 0));
    ecensGATracker().logViewItem(listing, start, end, price.discounted_price ?? 0);
  }

  return (
    <>
      <BookingCalendarBottomModal
        listing={listing}
        visible={isOpen}
        onDismiss={() => setIsOpen(false)}
        onPricingLoading={setIsPriceLoading}
        onDateRangeSelected={choose}
        selectedDatesTimestamp={useSearchedDates()}
      />
      <FloatingBar>
        <StayText {...stay} onPress={open} />
        <TarvikButton
          title={strings(isReady ? 'reserve' : 'choose')}
          loading={isPriceLoading}
          onPress={isReady ? reserve : open}
          containerStyle={styles.button}
        />
      </FloatingBar>
    </>
  );
}

const styles = StyleSheet.create({
  stay: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  edit: underline(colors.BLUE),
  struck: { textDecorationLine: 'line-through' },
  button: { minWidth: '25%' },
});
