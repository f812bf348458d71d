import { useQuery } from '@tanstack/react-query';
import { Animated, StyleSheet, View } from 'react-native';
import { getPublicInfo } from '@/app/api/users';
import { useKeyframeAnimation } from '@/app/components';
import { SUPPORT_PEER_ID } from '@/app/components/chat';
import { UserImage } from '@/app/components/user';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import { fromToNow, strings } from '@/app/texts';
import { BaseTarvikPressable, colors, getSize, headingProps, TarvikText } from '@/ui-kit';

const slideIn: Parameters<typeof useKeyframeAnimation>[0] = {
  duration: 500,
  opacity: [0, 1],
  translateX: [-100, 0],
};

function ReadTime({ time }: { time: number }) {
  const { styles: slideInStyles } = useKeyframeAnimation(slideIn);
  return (
    <Animated.View style={slideInStyles}>
      <TarvikText type="body-3" color={colors.GRAY_05} numberOfLines={1}>
        {`${strings('last_read')} ${fromToNow(time)}`}
      </TarvikText>
    </Animated.View>
  );
}

/** Shows the other user's name and when they last read the chat. A press opens their profile. */
export function ChatHeader() {
  const { navigate } = useAppNavigation();
  const user = useAppSelector((state) => state.chat.user);
  const readTime = useAppSelector((state) => state.chat.readTime);
  const { user_id = 0, img } = user ?? {};
  // Loads the other user's name if the data that opened the conversation didn't include the name.
  const { data: partner } = useQuery({
    queryKey: ['getPublicInfo', user_id],
    queryFn: async () => (await getPublicInfo({ user_id })) ?? null,
    enabled: Boolean(user_id && !user?.name),
  });
  if (!user) return null;
  const name = user.name || partner?.name;

  return (
    <View {...headingProps}>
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
