import { useQuery } from '@tanstack/react-query';
import { Animated, StyleSheet, View } from 'react-native';
import { getPublicInfo } from '@/app/api/users';
import { useKeyframes } from '@/app/components';
import { SUPPORT_PEER_ID } from '@/app/components/chat';
import { UserImage } from '@/app/components/user';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import { fromToNow, strings } from '@/app/texts';
import { BaseTarvikPressable, colors, getSize, heading, TarvikText } from '@/ui-kit';

const slideIn: Parameters<typeof useKeyframes>[0] = { duration: 500, opacity: [0, 1], translateX: [-100, 0] };

function ReadTime({ time }: { time: number }) {
  const { styles: comingIn } = useKeyframes(slideIn);
  return (
    <Animated.View style={comingIn}>
      <TarvikText type="body-3" color={colors.GRAY_05} numberOfLines={1}>
        {`${strings('last_read')} ${fromToNow(time)}`}
      </TarvikText>
    </Animated.View>
  );
}

/** With whom the conversation is; leads to their profile. */
export function ChatHeader() {
  const { navigate } = useAppNavigation();
  const user = useAppSelector((state) => state.chat.user);
  const readTime = useAppSelector((state) => state.chat.readTime);
  const { user_id = 0, img } = user ?? {};
  // Some records that a conversation is opened from do not name their owner.
  const { data: partner } = useQuery({
    queryKey: ['getPublicInfo', user_id],
    queryFn: async () => (await getPublicInfo({ user_id })) ?? null,
    enabled: Boolean(user_id && !user?.name),
  });
  if (!user) return null;
  const name = user.name || partner?.name;

  return (
    <View {...heading}>
      <BaseTarvikPressable
        accessibilityRole="button"
        accessibilityLabel={name ?? undefined}
        disabled={!user_id || user_id === SUPPORT_PEER_ID}
        onPress={() => user_id && navigate('ProfileScreen', { user_id })}
        style={styles.row}
      >
        {img && <UserImage user={{ img }} size={32} />}
        <View style={styles.texts}>
          <TarvikText type="subtitle-3" numberOfLines={1} adjustsFontSizeToFit={false}>
            {name}
          </TarvikText>
          {Boolean(readTime) && <ReadTime time={Number(readTime)} />}
        </View>
      </BaseTarvikPressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4 },
  texts: { flexShrink: 1, maxWidth: getSize(200, 20).width, overflow: 'hidden' },
});
