import { openUrl } from '@/app/core/helpers';
import { withoutDirectionMarks } from '@/app/domain';
import { colors, TarvikText } from '@/ui-kit';

const LINK = /((?:https?:\/\/|www\.)[^\s<>"]+[^\s<>".,;:!?)]|[\w.+-]+@[\w-]+\.[\w.-]*\w)/gi;

const addressOf = (link: string) => {
  if (link.includes('@') && !link.includes('/')) return `mailto:${link}`;
  return /^https?:/i.test(link) ? link : `https://${link}`;
};
const shortened = (link: string) =>
  link
    .replace(/^https?:\/\//i, '')
    .replace(/^www\./i, '')
    .replace(/\/$/, '');

/** Text from outside in which web and e-mail addresses can be pressed. */
export function LinkedText({ children }: { children: string }) {
  const parts = withoutDirectionMarks(children).split(LINK);
  return (
    <TarvikText>
      {(parts.length > 1 ? parts : [children]).map((part, index) =>
        index % 2 ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: the parts are fixed by their text.
          <TarvikText key={index} pressableColor={colors.BLUE} onPress={() => openUrl(addressOf(part))}>
            {shortened(part)}
          </TarvikText>
        ) : (
          part
        ),
      )}
    </TarvikText>
  );
}
