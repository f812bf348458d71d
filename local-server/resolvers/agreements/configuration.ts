/*
 * Describes the form for marketing agreements as data: who can be the first party, whom each role
 * can deal with, and which documents and commissions are then asked for. The role table is fixed,
 * and `createAgreementConfiguration` adds the texts and the server's address.
 */
import { SUPPORT_ID } from '../../chat/parties';

/**
 * Builds one commission question, so `broker` gives the field name `broker_commission`. Without
 * `options`, the property is undefined and disappears when the configuration is sent as JSON.
 */
const commission = (name: 'net' | 'broker' | 'agent', ar: string, en: string, options?: number[]) => ({
  name: `${name}_commission`,
  text: { ar, en },
  options,
});

/**
 * These three questions are shared by several role pairs below, so a change to one affects each
 * pair that uses it.
 */
const brokerShare = commission('broker', 'عمولة الوسيط (%)', "Broker's commission (%)", [1, 1.5, 2, 2.5]);
const agentShare = commission('agent', 'عمولة الوكيل (%)', "Agent's commission (%)");
const netShare = commission('net', 'العمولة الصافية (%)', 'Net commission (%)', [1, 2, 5]);

/** For each role: required documents and commission, and the roles that the other party may have. */
const roles = {
  owner: {
    poa: false,
    second_type_options: ['broker', 'agent'],
    second_type: {
      broker: { poa: false, exclusive_question: true, second_commission: brokerShare },
      agent: { poa: true, exclusive_question: false, second_commission: agentShare },
    },
  },
  agent: {
    poa: true,
    first_commission: agentShare,
    second_type_options: ['broker'],
    second_type: { broker: { poa: false, exclusive_question: true, second_commission: netShare } },
  },
  broker: {
    poa: false,
    first_commission: brokerShare,
    second_type_options: ['owner', 'agent', 'broker'],
    second_type: {
      owner: { poa: false, exclusive_question: true },
      agent: { poa: true, exclusive_question: false, second_commission: agentShare },
      broker: { poa: false, exclusive_question: true, second_commission: brokerShare },
    },
  },
};

/**
 * `origin` makes the logo links absolute. The first party's choices come from the keys of `roles`,
 * in the order owner, agent, broker. The `second_type_options` lists are written by hand, so a new
 * pair must be added both there and in `second_type`.
 */
export const createAgreementConfiguration = (origin: string) => ({
  support_user_ids: [SUPPORT_ID],
  service_availability: 'subscribers',
  introduction_text: {
    ar: {
      title: 'وثّق اتفاقية التسويق',
      instructions_title: 'كيف تعمل الخدمة؟',
      instructions:
        'أدخل بيانات العقار ليتحقق منها السجل، ثم بيانات الطرفين والعمولة. راجع المسودة وأرسلها ليوافق عليها الطرف الثاني.',
      logo: `${origin}/files/icons/verified-office.png`,
      powered_by: 'بالتحقق من السجل التجاري',
    },
    en: {
      title: 'Document your marketing agreement',
      instructions_title: 'How does it work?',
      instructions:
        'Enter the property, both parties and the commission. Review the draft and send it to the other party to accept.',
      logo: `${origin}/files/icons/verified-office.png`,
      powered_by: 'Checked with the commercial registry',
    },
  },
  first_type_options: Object.keys(roles),
  first_type: roles,
});
