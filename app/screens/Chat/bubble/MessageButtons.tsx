import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { StyleSheet, View } from 'react-native';
import type { Thread } from '@/app/api/chat';
import { asList, openUrl } from '@/app/core/helpers';
import { isRightToLeft } from '@/platform/layout';
import { BaseTarvikPressable, colors, getSize, TarvikText } from '@/ui-kit';

// Don't URL-encode the hashtag: the app looks up hashtags as plain text.
const getButtonUrl = (link: string) =>
  link.startsWith('#') ? `tarviksa://open_hash/${link.slice(1)}` : link;

/** Shows a message's buttons. Each one opens a screen of the app or an external link. */
export function MessageButtons({ buttons }: Pick<Thread, 'buttons'>) {
  const Arrow = isRightToLeft() ? ArrowLeft : ArrowRight;
  return (
    <View style={styles.block}>
      {asList(buttons).map(({ name, link }) => (
        <View key={`${name}${link}`}>
          <View style={styles.line} />
          <BaseTarvikPressable
            accessibilityRole="link"
            accessibilityLabel={name}
            onPress={() => openUrl(getButtonUrl(link))}
            style={styles.button}
          >
            <TarvikText type="body-3" color={colors.BLUE_07} containerStyle={styles.name}>
              {name}
            </TarvikText>
            <Arrow size={14} color={colors.BLUE_07} />
          </BaseTarvikPressable>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { width: getSize(200, 20).width, maxWidth: '100%' },
  line: { height: 1, backgroundColor: colors.GRAY_03, opacity: 0.3 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 10 },
  name: { flex: 1 },
});
