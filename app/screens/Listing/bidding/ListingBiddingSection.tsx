import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import Gavel from 'lucide-react-native/icons/gavel';
import Tag from 'lucide-react-native/icons/tag';
import Users from 'lucide-react-native/icons/users';
import { StyleSheet, View } from 'react-native';
import { formatRiyals, type ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, type IconComponent, rounded, spacing, TarvikText } from '@/ui-kit';
import { useListingBidding } from './useListingBidding';

function Fact({ icon: Icon, label, value }: { icon: IconComponent; label: string; value: string | number }) {
  return (
    <View style={styles.fact}>
      <Icon width={20} height={20} color={colors.YELLOW_06} />
      <TarvikText type="caption-1" textAlign="center" color={colors.GRAY_05}>
        {label}
      </TarvikText>
      <TarvikText type="body-3" fontWeight="semiBold" textAlign="center" numberOfLines={1}>
        {value}
      </TarvikText>
    </View>
  );
}

export function ListingBiddingSection({ listing }: { listing: ShownListing }) {
  const { biddingDetails, duration } = useListingBidding(listing);
  if (!biddingDetails) return null;
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <View style={styles.icon}>
          <Gavel width={22} height={22} color={colors.YELLOW_06} />
        </View>
        <View style={styles.texts}>
          <TarvikText type="subtitle-3">{strings('quick_sale')}</TarvikText>
          <TarvikText type="body-3" color={colors.GRAY_05}>
            {strings('quick_sale_description')}
          </TarvikText>
        </View>
      </View>
      <View style={styles.facts}>
        <Fact
          icon={Tag}
          label={strings('lowest_price')}
          value={formatRiyals(biddingDetails.min_offer_amount)}
        />
        <Fact
          icon={Users}
          label={strings('number_of_bidders')}
          value={biddingDetails.current_number_of_bidders}
        />
        <Fact icon={CalendarClock} label={strings('duration')} value={duration} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    borderWidth: 1,
    borderColor: colors.YELLOW_02,
    backgroundColor: colors.WHITE,
    ...rounded.md,
    ...spacing.m4,
    ...spacing.p3,
  },
  header: { flexDirection: 'row', gap: 10 },
  icon: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.YELLOW_01,
  },
  texts: { flex: 1 },
  facts: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: colors.GRAY_01, paddingTop: 12 },
  fact: { flex: 1, alignItems: 'center', gap: 4 },
});
