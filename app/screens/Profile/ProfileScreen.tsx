import { useQuery } from '@tanstack/react-query';
import UserX from 'lucide-react-native/icons/user-x';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getPublicInfo } from '@/app/api/users';
import { AppLayout } from '@/app/components';
import { EmptyStateNotice } from '@/app/components/lists';
import { useAppRoute } from '@/app/core/navigation';
import type { PublicUser } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, Loader, TopAppBar } from '@/ui-kit';
import { ProfileMenu } from './ProfileMenu';
import { ProfileTabs } from './ProfileTabs';
import { useUserListingCount } from './useListingCounts';

const LAYOUT_TIME = 1000;

const Cover = () => (
  <View style={styles.cover}>
    <Loader />
  </View>
);

// Returns whether a loader covers the screen. The loader hides the layout changes during the first second.
function useIsCovered() {
  const [isCovered, setIsCovered] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsCovered(false), LAYOUT_TIME);
    return () => clearTimeout(timer);
  }, []);
  return isCovered;
}

function Profile({ profile }: { profile: PublicUser }) {
  const { user } = useUser();
  const isCovered = useIsCovered();
  const count = useUserListingCount(profile.user_id);

  return (
    <View style={styles.screen}>
      <TopAppBar
        text={`${strings('user_profile')} - ${strings('ads_count', { count })}`}
        right={<ProfileMenu user={profile} myProfile={profile.user_id === user?.user_id} />}
      />
      <ProfileTabs user={profile} />
      {isCovered && <Cover />}
    </View>
  );
}

export function ProfileScreen() {
  const { user_id } = useAppRoute<'ProfileScreen'>().params;
  const {
    data: profile,
    isFetching,
    refetch,
  } = useQuery({
    queryKey: ['getPublicInfo', user_id],
    queryFn: async () => (await getPublicInfo({ user_id })) ?? null,
  });

  if (profile) return <Profile key={profile.user_id} profile={profile} />;
  if (isFetching) return <Cover />;
  return (
    <AppLayout headerText={strings('user_profile')}>
      <EmptyStateNotice
        icon={UserX}
        title={strings('profile_not_loaded')}
        action={{ title: strings('retry'), onPress: () => refetch() }}
      />
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.GRAY_01 },
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.WHITE,
  },
});
