import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { StyleSheet, View } from 'react-native';
import type { Thread } from '@/app/api/chat';
import { asList, openUrl } from '@/app/core/helpers';
import { isRightToLeft } from '@/platform/layout';
import { BaseTarvikPressable, colors, getSize, TarvikText } from '@/ui-kit';

// The letters stay as they are: encoded, no hashtag of the table would match.
const addressOf = (link: string) => (link.startsWith('#') ? `tarviksa://open_hash/${link.slice(1)}` : link);

/** Places in the client, or outside, that a message leads to. */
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
            onPress={() => openUrl(addressOf(link))}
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
