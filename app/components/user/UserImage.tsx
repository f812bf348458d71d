import BadgeCheck from 'lucide-react-native/icons/badge-check';
import { StyleSheet, View } from 'react-native';
import { type UserRecord, useUser } from '@/app/state';
import { colors } from '@/ui-kit';
import { TarvikImage } from '../TarvikImage';

const emptyUser: UserRecord = {};

interface UserImageProps {
  /** Pass the whole user to show the advertiser badge. For the picture alone, the field `img` is enough. */
  user?: UserRecord | null;
  size?: number;
}

export function UserImage({ user, size = 85 }: UserImageProps) {
  const { image, isSubscribed, isCommittedToFees } = useUser(user ?? emptyUser);
  const circle = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={circle}>
      <TarvikImage source={{ uri: image }} style={[circle, styles.picture]} accessible={false} />
      {(isSubscribed || isCommittedToFees) && (
        <View style={styles.badge} testID="advertiser-badge">
          <BadgeCheck size={25} color={colors.WHITE} fill={colors.PRIMARY} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { backgroundColor: colors.GRAY_02 },
  badge: { position: 'absolute', bottom: 0, end: 0 },
});
