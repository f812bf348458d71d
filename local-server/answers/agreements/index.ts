import type { MarketingAgreement, Resolvers } from '@/contract/generated/server';
import { type Context, refuse, requireUser } from '../../context';
import { findCategory } from '../../market/categories';
import { districts, findCity } from '../../market/places';
import { readPhone } from '../../world';
import { configurationFor } from './configuration';
import { commissionsOf, writeDraft } from './draft';
import { addAgreement, createAgreements, type StoredAgreement } from './stored';

const PAGE = 20;

const isOver = ({ status }: StoredAgreement) => status === 'rejected' || status === 'ended';

function ownAgreements(context: Context) {
  const { user_id, phone } = requireUser(context);
  return context.world
    .keep(createAgreements)
    .filter((agreement) => agreement.user_id === user_id || agreement.second?.phone === phone);
}

function requireAgreement(context: Context, id: number) {
  const agreement = ownAgreements(context).find((one) => one.id === id);
  if (!agreement) throw refuse(context, 'الاتفاقية غير موجودة', 'Agreement not found');
  return agreement;
}

/** With what the registry knows, once it has answered. */
function read({ language }: Context, agreement: StoredAgreement): MarketingAgreement {
  const { id, uuid, category_id, property_deed_id, property_value, status } = agreement;
  const common = {
    id,
    uuid,
    category_id,
    property_deed_id,
    property_value,
    contract_status: status,
    active: !isOver(agreement),
  };
  if (status === 'pending_wathq') return common;
  const district = districts[Number(property_deed_id.slice(-6)) % districts.length];
  return {
    ...common,
    wathq_property_type: findCategory(category_id)?.[language],
    wathq_property_area: 312.5,
    wathq_property_city: findCity(district?.cityId)?.[language],
    wathq_property_location_desc: district?.[language],
  };
}

export const agreements: Resolvers = {
  AgentsVerificationQueries: {
    getConfigurations: (_, __, { origin }) => JSON.stringify(configurationFor(origin)),
    getMyContracts: (_, { active, offset }, context) => {
      const found = ownAgreements(context)
        .filter((agreement) => isOver(agreement) !== (active ?? true))
        .reverse();
      const start = offset ?? 0;
      return {
        total_contracts: found.length,
        contracts: found.slice(start, start + PAGE).map((agreement) => read(context, agreement)),
      };
    },
    getContractById: (_, { contract_id }, context) => read(context, requireAgreement(context, contract_id)),
    getExampleText: (_, { example }, { language }) => {
      const share = (Number(example?.property_value ?? 0) * commissionsOf(example ?? {})) / 100;
      const amount = share.toLocaleString('en');
      return language === 'ar'
        ? `مثال: عمولة هذا العقار ${amount} ريال`
        : `Example: the commission for this property is ${amount} SAR`;
    },
    getDraftHTMLAgreement: (_, { contract_id, contract_info }, context) =>
      writeDraft(context, requireAgreement(context, contract_id), contract_info),
  },
  AgentsVerificationMutations: {
    newContract: (_, { property }, context) => {
      const { user_id } = requireUser(context);
      if (!property) throw refuse(context, 'بيانات العقار ناقصة', 'Enter the property information');
      return { id: addAgreement(context.world, user_id, property).id };
    },
    addContractParties: (_, { contract_id, contract_info }, context) => {
      const agreement = requireAgreement(context, contract_id);
      const phone = readPhone(contract_info.second_phone_number ?? '');
      if (!phone)
        throw refuse(
          context,
          'رقم جوال الطرف الثاني غير صحيح',
          'Enter a valid mobile number for the other party',
        );
      const second = context.world.findByPhone(phone) ?? { phone };
      const agreed = { second, terms: contract_info, agreedAt: Date.now() };
      Object.assign(agreement, agreed, { status: 'pending_second_acceptance' });
      return true;
    },
  },
};
