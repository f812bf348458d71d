import { counted } from '@/app/texts/counted';
import type { ContractInfoInput } from '@/contract/generated/server';
import type { Context } from '../../context';
import type { StoredAgreement } from './stored';

const arabicMonths = counted('شهر واحد', 'شهران', 'أشهر', 'شهرًا');
const inHtml = (text: unknown) => String(text ?? '').replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** The sum of all commissions. */
export const commissionsOf = ({
  net_commission,
  broker_commission,
  agent_commission,
}: Pick<ContractInfoInput, 'net_commission' | 'broker_commission' | 'agent_commission'>) =>
  Number(net_commission ?? 0) + Number(broker_commission ?? 0) + Number(agent_commission ?? 0);

/** The agreement in six articles. */
export function writeDraft({ language, user }: Context, agreement: StoredAgreement, info: ContractInfoInput) {
  const isArabic = language === 'ar';
  const say = (ar: string, en: string) => (isArabic ? ar : en);
  const join = (...parts: string[]) => parts.join(say('، ', ', '));
  const months = info.contract_duration ?? 0;
  const articles = [
    [say('الطرف الأول', 'First party'), join(inHtml(user?.name), inHtml(info.first_address))],
    [
      say('الطرف الثاني', 'Second party'),
      join(
        inHtml(info.second_name),
        inHtml(info.second_address),
        `<bdi>${inHtml(info.second_phone_number)}</bdi>`,
      ),
    ],
    [say('العقار', 'Property'), `${say('صك رقم', 'Deed')} ${inHtml(agreement.property_deed_id)}`],
    [say('المدة', 'Duration'), say(arabicMonths(months), `${months} ${months === 1 ? 'month' : 'months'}`)],
    [say('العمولة', 'Commission'), `${commissionsOf(info)}%`],
    [
      say('الحصرية', 'Exclusivity'),
      info.is_exclusive ? say('اتفاقية حصرية', 'Exclusive') : say('اتفاقية غير حصرية', 'Not exclusive'),
    ],
  ];
  const text = articles
    .map(([title, content], index) => `<h2>${index + 1}. ${title}</h2><p>${content}</p>`)
    .join('');
  const title = say('اتفاقية تسويق عقاري', 'Property marketing agreement');
  return `<!doctype html><html lang="${language}" dir="${isArabic ? 'rtl' : 'ltr'}"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title><style>body{font:16px/1.6 sans-serif;margin:20px;color:#262758}h1{font-size:20px}h2{font-size:16px;margin:16px 0 0}p{margin:0}</style><h1>${title}</h1>${text}</html>`;
}
