/*
 * Builds the text of a marketing agreement in Arabic or English, for the HTML draft here and for
 * the bilingual PDF. Both take their articles from getAgreementArticles, so a change of wording
 * reaches the draft and the PDF alike. The stored agreement supplies the first party's name and
 * the property, while the terms supply the second party, duration, commission and exclusivity.
 * Nothing is stored here.
 */
import { createArabicCounter } from '@/app/texts/createArabicCounter';
import type { ContractInfoInput } from '@/contract/generated/server';
import type { Context } from '../../context';
import { findCategory } from '../../market/categories';
import { escapeHtml } from '../../site';
import type { World } from '../../world';
import type { StoredAgreement } from './stored';

/**
 * Arabic has separate noun forms for one, two, a few and many months, so a number with a fixed
 * noun won't do.
 */
const arabicMonths = createArabicCounter('شهر واحد', 'شهران', 'أشهر', 'شهرًا');

/** Returns the sum of all commissions, in percent. */
export const sumCommissions = ({
  net_commission,
  broker_commission,
  agent_commission,
}: Pick<ContractInfoInput, 'net_commission' | 'broker_commission' | 'agent_commission'>) =>
  Number(net_commission ?? 0) + Number(broker_commission ?? 0) + Number(agent_commission ?? 0);

type Language = Context['language'];

// Isolates a phone number, so that its plus sign stays in front within Arabic text.
const isolatePhone = (phone?: string | null) => `\u2066${phone ?? ''}\u2069`;

export const getAgreementTitle = (language: Language) =>
  language === 'ar' ? 'اتفاقية تسويق عقاري' : 'Marketing agreement';

/** Returns the articles of an agreement, each with its title. */
export function getAgreementArticles(
  language: Language,
  { people }: World,
  { user_id, category_id, property_deed_id, property_value }: StoredAgreement,
  terms: ContractInfoInput,
): [title: string, text: string][] {
  const translate = (ar: string, en: string) => (language === 'ar' ? ar : en);
  // The first party's name is looked up by the agreement's user_id, whereas the address comes from
  // the terms.
  const first = people.get(user_id)?.name;
  const { first_address, second_name, second_address, second_phone_number, is_exclusive } = terms;
  // The 'en' locale groups the digits for both languages: 2450000 becomes 2,450,000.
  const value = property_value.toLocaleString('en');
  // A missing duration counts as 0, which English shows as "0 months"; 1 gives "1 month".
  const months = terms.contract_duration ?? 0;
  const duration = translate(arabicMonths(months), `${months} ${months === 1 ? 'month' : 'months'}`);
  // With a broker commission of 2.5 and the other two missing, the sum is 0 + 2.5 + 0 = 2.5.
  const commission = sumCommissions(terms);
  return [
    [
      translate('الطرف الأول', 'First party'),
      translate(`الاسم: ${first}، العنوان: ${first_address}`, `Name: ${first}, address: ${first_address}`),
    ],
    [
      translate('الطرف الثاني', 'Second party'),
      translate(
        `الاسم: ${second_name}، العنوان: ${second_address}، الجوال: ${isolatePhone(second_phone_number)}`,
        `Name: ${second_name}, address: ${second_address}, mobile: ${isolatePhone(second_phone_number)}`,
      ),
    ],
    [
      translate('العقار', 'Property'),
      translate(
        `${findCategory(category_id)?.ar} بقيمة ${value} ريال، صك رقم ${property_deed_id}`,
        `${findCategory(category_id)?.en} at ${value} SAR, deed ${property_deed_id}`,
      ),
    ],
    [
      translate('المدة', 'Duration'),
      translate(`${duration} من موافقة الطرفين`, `${duration} from the day on which both parties accept`),
    ],
    [
      translate('العمولة', 'Commission'),
      translate(
        `${commission}% من قيمة الصفقة، وتُدفع عند إتمامها`,
        `${commission}% of the price, due when the deal is completed`,
      ),
    ],
    [
      translate('الحصرية', 'Exclusivity'),
      is_exclusive
        ? translate('اتفاقية حصرية: لا يُسوّق العقار غير طرفيها', 'Exclusive: nobody else markets the property')
        : translate(
            'اتفاقية غير حصرية: يجوز أن يُسوّق العقار غير طرفيها',
            'Not exclusive: others may market the property',
          ),
    ],
  ];
}

/**
 * Takes the terms as a parameter instead of reading them from the agreement, so that a draft can
 * be shown before the terms are saved.
 */
export function renderAgreementDraft(
  { language, world }: Context,
  agreement: StoredAgreement,
  terms: ContractInfoInput,
) {
  // The texts contain entered names and addresses, so they pass through escapeHtml. The titles are
  // fixed strings and are inserted as they are.
  const text = getAgreementArticles(language, world, agreement, terms)
    .map(([title, content], index) => `<h2>${index + 1}. ${title}</h2><p>${escapeHtml(content)}</p>`)
    .join('');
  const title = getAgreementTitle(language);
  return `<!doctype html><html lang="${language}" dir="${language === 'ar' ? 'rtl' : 'ltr'}"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${title}</title><style>body{font:16px/1.6 sans-serif;margin:20px;color:#262758}h1{font-size:20px}h2{font-size:16px;margin:16px 0 0}p{margin:0}</style><h1>${title}</h1>${text}</html>`;
}
