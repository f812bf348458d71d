import { useMemo } from 'react';
import type { Thread } from '@/app/api/chat';
import { openUrl } from '@/app/core/helpers';
import { alignByLanguage, colors, TarvikText } from '@/ui-kit';
import { CRMButton } from './CRMButton';
import { ImageMessage } from './ImageMessage';
import { SendTime } from './SendTime';
import { splitMessageText } from './splitMessageText';
import { useOpenHashtag } from './useOpenHashtag';

const getLinkUrl = (link: string) => (/^https?:/.test(link) ? link : `mailto:${link}`);

function MessageText({ message }: { message: Thread }) {
  const content = message.content ?? '';
  const parts = useMemo(() => splitMessageText(content), [content]);
  const openHashtag = useOpenHashtag(message);

  return (
    <TarvikText type="body-2" customStyle={alignByLanguage(content)}>
      {parts.map(({ kind, text }, index) =>
        kind === 'text' ? (
          text
        ) : (
          <TarvikText
            // biome-ignore lint/suspicious/noArrayIndexKey: a part is identified by its position in the text
            key={index}
            type="body-2"
            pressableColor={colors.BLUE_05}
            onPress={() => (kind === 'link' ? openUrl(getLinkUrl(text)) : openHashtag(text))}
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
