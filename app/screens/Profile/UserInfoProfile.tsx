import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Clock from 'lucide-react-native/icons/clock';
import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { appConfig } from '@/app/core/config';
import type { PublicUser } from '@/app/domain';
import { useUser } from '@/app/state';
import { fromToNow, shortFormat, strings, type TranslationKey } from '@/app/texts';
import { colors, getSize, TarvikText } from '@/ui-kit';
import { ProfileIcon } from './ProfileIcon';

interface Badge {
  caption: string;
  icon: ReactNode;
}

const renderStoredIcon = (iconName: string, size: number) => (
  <ProfileIcon iconName={iconName} width={size} height={size} />
);

function useBadges(user: PublicUser): Badge[] {
  const { isSubscribed, isCommittedToFees, isVerifiedOffice, isUserSeenInLastThreeMinute } = useUser(user);
  const { paid, create_time, last_seen, le, pe, ae } = user;
  const badges: Badge[] = [];
  const add = (caption: string, icon: ReactNode) => badges.push({ caption, icon });

  if (isSubscribed) {
    add(strings(`ad_fee_subscribed_${paid}` as TranslationKey), renderStoredIcon(`subscribed-${paid}`, 18));
  }
  if (isCommittedToFees) add(strings('ad_fee_paid_fee'), renderStoredIcon('committed-to-fees', 18));
  if (create_time) {
    add(
      `${strings('since')} ${shortFormat(Number(create_time) * 1000)}`,
      <CalendarDays size={20} color={colors.GRAY_04} />,
    );
  }
  if (last_seen) {
    const when = isUserSeenInLastThreeMinute ? strings('now') : fromToNow(last_seen * 1000);
    add(` ${strings('last_seen')}${when}`, <Clock size={20} color={colors.GRAY_04} />);
  }
  if (isVerifiedOffice) add(strings('badge_office_verified'), renderStoredIcon('verified-office', 18));
  if (le) add(strings('badge_land_expert'), renderStoredIcon('land-expert', 20));
  if (pe) add(strings('badge_picture_expert'), renderStoredIcon('picture-expert', 20));
  if (ae) add(strings('badge_apartment_expert'), renderStoredIcon('apartment-expert', 20));
  return badges;
}

export function UserInfoProfile({ user }: { user: PublicUser }) {
  const strip = useRef<ScrollView>(null);
  const badges = useBadges(user);

  return (
    <View style={styles.box}>
      <ScrollView
        ref={strip}
        horizontal
        style={styles.strip}
        contentContainerStyle={styles.row}
        // Arabic is read from right to left, so the strip starts at its right end.
        onContentSizeChange={(width) => {
          if (appConfig.lang === 'ar') strip.current?.scrollTo({ x: width, animated: false });
        }}
      >
        {badges.map(({ caption, icon }) => (
          <View key={caption} style={styles.badge}>
            <View style={styles.icon}>{icon}</View>
            <TarvikText
              type="caption-2"
              color={colors.GRAY_05}
              numberOfLines={1}
              adjustsFontSizeToFit={false}
            >
              {caption}
            </TarvikText>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', alignItems: 'center' },
  row: { flexGrow: 1, gap: 7, paddingBottom: 6 },
  strip: { maxWidth: '100%', flexGrow: 0 },
  badge: { alignItems: 'center', gap: 2 },
  icon: { height: getSize(20, 20).height, justifyContent: 'center' },
});
