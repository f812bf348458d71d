import { openUrl } from '@/app/core/helpers';
import { removeDirectionMarks } from '@/app/domain';
import { colors, TarvikText } from '@/ui-kit';

const LINK = /((?:https?:\/\/|www\.)[^\s<>"]+[^\s<>".,;:!?)]|[\w.+-]+@[\w-]+\.[\w.-]*\w)/gi;

const getLinkUrl = (link: string) => {
  if (link.includes('@') && !link.includes('/')) return `mailto:${link}`;
  return /^https?:/i.test(link) ? link : `https://${link}`;
};
const shortenLink = (link: string) =>
  link
    .replace(/^https?:\/\//i, '')
    .replace(/^www\./i, '')
    .replace(/\/$/, '');

/** Shows a text, for example from a chat, with clickable web and email addresses. */
export function TextWithLinks({ children }: { children: string }) {
  const parts = removeDirectionMarks(children).split(LINK);
  return (
    <TarvikText>
      {(parts.length > 1 ? parts : [children]).map((part, index) =>
        index % 2 ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: the order of the parts never changes
          <TarvikText key={index} pressableColor={colors.BLUE} onPress={() => openUrl(getLinkUrl(part))}>
            {shortenLink(part)}
          </TarvikText>
        ) : (
          part
        ),
      )}
    </TarvikText>
  );
}
