import { StyleSheet, View, type ViewProps } from 'react-native';
import { CallButtonList, UserImage, UserRating, useReviewsInfo } from '@/app/components/user';
import { logUserAction } from '@/app/core/analytics';
import { useAppNavigation } from '@/app/core/navigation';
import type { PublicUser } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, rounded, TarvikReadMore, TarvikText } from '@/ui-kit';
import { UserInfoProfile } from './UserInfoProfile';

function BrokerLicense({ user }: { user: PublicUser }) {
  const { navigate } = useAppNavigation();
  const { bml_url: uri, bml_license_number: number } = user;
  if (!uri || !number) return null;

  const title = strings('blm_license_number');
  const open = () => {
    logUserAction('click_interaction', { target: 'open_user_license' });
    navigate('WebViewScreen', { title, uri });
  };
  // The URL comes from outside the app, so only http and https links are opened.
  const isWebPage = /^https?:\/\//i.test(uri);
  return (
    <TarvikText type="body-3" textAlign="center" onPress={isWebPage ? open : undefined}>
      {`${title} (${number})`}
    </TarvikText>
  );
}

interface OwnerDetailsProps {
  user: PublicUser;
  onLayout?: ViewProps['onLayout'];
}

export function OwnerDetails({ user, onLayout }: OwnerDetailsProps) {
  const { navigate } = useAppNavigation();
  const { color } = useUser(user);
  const hasReviews = Boolean(useReviewsInfo(user.user_id));

  return (
    <View style={styles.column} onLayout={onLayout}>
      <UserImage user={user} />
      <TarvikText type="subtitle-2" fontWeight="semiBold" textAlign="center" color={colors[color]}>
        {user.name}
      </TarvikText>
      <BrokerLicense user={user} />
      {hasReviews && (
        <BaseTarvikPressable
          accessibilityLabel={strings('reviews')}
          containerStyle={rounded.xs}
          onPress={() => {
            logUserAction('click_interaction', { target: 'open_user_ratings' });
            navigate('ReviewsScreen', { user });
          }}
        >
          <UserRating userId={user.user_id} />
        </BaseTarvikPressable>
      )}
      <View style={styles.stretched}>
        <CallButtonList user={user} />
      </View>
      {user.about ? (
        <View style={styles.stretched}>
          <TarvikReadMore type="body-2" seeMoreText={strings('read_more')} seeLessText={strings('hide')}>
            {user.about}
          </TarvikReadMore>
        </View>
      ) : null}
      <UserInfoProfile user={user} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 20,
    paddingTop: 16,
    paddingBottom: 8,
    backgroundColor: colors.WHITE,
  },
  stretched: { alignSelf: 'stretch' },
});
