import Heart from 'lucide-react-native/icons/heart';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import { StyleSheet, View } from 'react-native';
import { TarvikImage } from '@/app/components';
import { logUserAction } from '@/app/core/analytics';
import { formatPhoneDisplay } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, getSize, headingProps, type IconComponent, TarvikText } from '@/ui-kit';

/** Formats a phone number so that its groups of digits keep their order inside Arabic text. */
const formatPhoneLeftToRight = (phone: string | number) => `\u2066${formatPhoneDisplay(phone)}\u2069`;

interface ShortcutProps {
  label: string;
  icon: IconComponent;
  /** The number of unread messages, shown as a badge. */
  unread?: number;
  onPress: () => void;
}

function Shortcut({ label, icon: Icon, unread, onPress }: ShortcutProps) {
  return (
    <View style={styles.shortcut}>
      <BaseTarvikPressable
        accessibilityLabel={unread ? `${label}, ${strings('unread_messages', { count: unread })}` : label}
        onPress={onPress}
        containerStyle={styles.card}
        style={styles.centered}
      >
        <Icon width={24} height={24} color={colors.GRAY_05} />
      </BaseTarvikPressable>
      {unread ? (
        <View style={styles.badge} pointerEvents="none">
          <TarvikText numberOfLines={1} color={colors.WHITE} customStyle={styles.count}>
            {unread > 99 ? '99+' : unread}
          </TarvikText>
        </View>
      ) : null}
    </View>
  );
}

export function AccountHeader({ unread }: { unread?: number }) {
  const { navigate } = useAppNavigation();
  const { user, image } = useUser();
  if (!user) return null;

  return (
    <View style={styles.row}>
      <View {...headingProps} style={styles.profile}>
        <BaseTarvikPressable
          accessibilityLabel={[strings('user_profile'), user.name].filter(Boolean).join(', ')}
          onPress={() => navigate('ProfileScreen', { user_id: user.user_id })}
          containerStyle={styles.card}
          style={styles.person}
        >
          <TarvikImage source={{ uri: image }} style={styles.picture} accessible={false} />
          <View style={styles.texts}>
            <TarvikText type="body-2" fontWeight="medium" numberOfLines={1} adjustsFontSizeToFit={false}>
              {user.name}
            </TarvikText>
            {user.phone ? (
              <TarvikText type="caption-1" fontWeight="regular" color={colors.GRAY_05}>
                {formatPhoneLeftToRight(user.phone)}
              </TarvikText>
            ) : null}
          </View>
        </BaseTarvikPressable>
      </View>
      <Shortcut
        label={strings('favorites')}
        icon={Heart}
        onPress={() => {
          logUserAction('click_interaction', { target: 'open_favorites_list' });
          navigate('MyFavoritesScreen');
        }}
      />
      <Shortcut
        label={strings('chat')}
        icon={MessagesSquare}
        unread={unread}
        onPress={() => navigate('ChatListScreen')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, minHeight: getSize(360, 52).height },
  profile: { flex: 2 },
  shortcut: { flex: 0.5 },
  card: {
    flex: 1,
    borderColor: colors.GRAY_02,
    borderRadius: 12,
    borderWidth: 1,
    backgroundColor: colors.WHITE,
  },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 8 },
  picture: { width: 40, height: 40, borderRadius: 20, backgroundColor: colors.GRAY_01 },
  texts: { flex: 1 },
  centered: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: -6,
    end: -4,
    minWidth: 20,
    minHeight: 20,
    paddingHorizontal: 4,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.RED,
  },
  count: { fontSize: 11, lineHeight: 16 },
});
