import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import type { Thread } from '@/app/api/chat';
import { openUrl } from '@/app/core/helpers';
import { colors, TarvikText } from '@/ui-kit';
import { CRMButton } from './CRMButton';
import { ImageMessage } from './ImageMessage';
import { SendTime } from './SendTime';
import { splitText } from './splitText';
import { useOpenHashtag } from './useOpenHashtag';

const addressOf = (link: string) => (/^https?:/.test(link) ? link : `mailto:${link}`);

function MessageText({ message }: { message: Thread }) {
  const content = message.content ?? '';
  const pieces = useMemo(() => splitText(content), [content]);
  const openHashtag = useOpenHashtag(message);

  return (
    <TarvikText type="body-2" customStyle={styles.text}>
      {pieces.map(({ kind, text }, index) =>
        kind === 'text' ? (
          text
        ) : (
          <TarvikText
            // biome-ignore lint/suspicious/noArrayIndexKey: the pieces are fixed by their text.
            key={index}
            type="body-2"
            pressableColor={colors.BLUE_05}
            onPress={() => (kind === 'link' ? openUrl(addressOf(text)) : openHashtag(text))}
          >
            {text}
          </TarvikText>
        ),
      )}
    </TarvikText>
  );
}

export function TextWithHashtagsMessage({ message }: { message: Thread }) {
  return (
    <>
      <ImageMessage message={message} />
      {Boolean(message.content) && <MessageText message={message} />}
      <CRMButton message={message} />
      <SendTime message={message} />
    </>
  );
}

// Every message is read and aligned in its own language's direction.
const styles = StyleSheet.create({ text: { textAlign: 'auto' } });
