import { counted } from '@/app/texts/counted';
import type { ContractInfoInput } from '@/contract/generated/server';
import type { Context } from '../../context';
import { findCategory } from '../../market/categories';
import { asText } from '../../site';
import type { World } from '../../world';
import type { StoredAgreement } from './stored';

const arabicMonths = counted('شهر واحد', 'شهران', 'أشهر', 'شهرًا');

/** The sum of all commissions. */
export const commissionsOf = ({
  net_commission,
  broker_commission,
  agent_commission,
}: Pick<ContractInfoInput, 'net_commission' | 'broker_commission' | 'agent_commission'>) =>
  Number(net_commission ?? 0) + Number(broker_commission ?? 0) + Number(agent_commission ?? 0);

type Language = Context['language'];

// A number of a phone keeps its plus in front, whatever stands around it.
const inOrder = (phone?: string | null) => `\u2066${phone ?? ''}\u2069`;

export const titleOf = (language: Language) =>
  language === 'ar' ? 'اتفاقية تسويق عقاري' : 'Marketing agreement';

/** What both parties agree on, each article with its title. */
export function articlesOf(
  language: Language,
  { people }: World,
  { user_id, category_id, property_deed_id, property_value }: StoredAgreement,
  terms: ContractInfoInput,
): [title: string, text: string][] {
  const say = (ar: string, en: string) => (language === 'ar' ? ar : en);
  const first = people.get(user_id)?.name;
  const { first_address, second_name, second_address, second_phone_number, is_exclusive } = terms;
  const value = property_value.toLocaleString('en');
  const months = terms.contract_duration ?? 0;
  const duration = say(arabicMonths(months), `${months} ${months === 1 ? 'month' : 'months'}`);
  const commission = commissionsOf(terms);
  return [
    [
      say('الطرف الأول', 'First party'),
      say(`الاسم: ${first}، العنوان: ${first_address}`, `Name: ${first}, address: ${first_address}`),
    ],
    [
      say('الطرف الثاني', 'Second party'),
      say(
        `الاسم: ${second_name}، العنوان: ${second_address}، الجوال: ${inOrder(second_phone_number)}`,
        `Name: ${second_name}, address: ${second_address}, mobile: ${inOrder(second_phone_number)}`,
      ),
    ],
    [
      say('العقار', 'Property'),
      say(
        `${findCategory(category_id)?.ar} بقيمة ${value} ريال، صك رقم ${property_deed_id}`,
        `${findCategory(category_id)?.en} at ${value} SAR, deed ${property_deed_id}`,
      ),
    ],
    [
      say('المدة', 'Duration'),
      say(`${duration} من موافقة الطرفين`, `${duration} from the day on which both parties accept`),
    ],
    [
      say('العمولة', 'Commission'),
      say(
        `${commission}% من قيمة الصفقة، وتُدفع عند إتمامها`,
        `${commission}% of the price, due when the deal is completed`,
      ),
    ],
    [
      say('الحصرية', 'Exclusivity'),
      is_exclusive
        ? say('اتفاقية حصرية: لا يُسوّق العقار غير طرفيها', 'Exclusive: nobody else markets the property')
        : say(
            'اتفاقية غير حصرية: يجوز أن يُسوّق العقار غير طرفيها',
            'Not exclusive: others may market the property',
          ),
    ],
  ];
}

export function writeDraft(
  { language, world }: Context,
  agreement: StoredAgreement,
  terms: ContractInfoInput,
) {
  const text = articlesOf(language, world, agreement, terms)
    .map(([title, content], index) => `<h2>${index + 1}. ${title}</h2><p>${asText(content)}</p>`)
    .join('');
  const title = titleOf(language);
  return `<!doctype html><html lang="${language}" dir="${language === 'ar' ? 'rtl' : 'ltr'}"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title><style>body{font:16px/1.6 sans-serif;margin:20px;color:#262758}h1{font-size:20px}h2{font-size:16px;margin:16px 0 0}p{margin:0}</style><h1>${title}</h1>${text}</html>`;
}
