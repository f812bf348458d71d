/*
 * Answers the queries and mutations about marketing agreements between a user and a second party.
 * An agreement starts with the property alone, then gets the second party and the terms, which
 * moves it on to wait for that party's acceptance. Lookups by id go through getOwnAgreements, so
 * either party can open an agreement and others get a "not found" error. Changes are made directly
 * on the stored objects.
 */
import type { MarketingAgreement, Resolvers } from '@/contract/generated/server';
import { type Context, localizedError, requireUser } from '../../context';
import { findCategory } from '../../market/categories';
import { districts, findCity } from '../../market/places';
import { parseMobileNumber } from '../../world';
import { createAgreementConfiguration } from './configuration';
import { renderAgreementDraft, sumCommissions } from './draft';
import { addAgreement, createAgreements, type StoredAgreement } from './stored';

const PAGE_SIZE = 20;

/**
 * The other statuses, including the pending ones, count as active.
 */
const hasEnded = ({ status }: StoredAgreement) => status === 'rejected' || status === 'ended';

/**
 * The second party is matched by phone number, because that person may have had no account when
 * the number was entered.
 */
function getOwnAgreements(context: Context) {
  const { user_id, phone } = requireUser(context);
  return context.world
    .getOrCreate(createAgreements)
    .filter((agreement) => agreement.user_id === user_id || agreement.second?.phone === phone);
}

function requireAgreement(context: Context, id: number) {
  // Searching the user's own agreements gives the same error for an unknown id and for somebody
  // else's agreement.
  const agreement = getOwnAgreements(context).find((agreement) => agreement.id === id);
  if (!agreement) throw localizedError(context, 'الاتفاقية غير موجودة', 'Agreement not found');
  return agreement;
}

/** Converts an agreement for the client. Adds the registry's data once the registry has responded. */
function toMarketingAgreement({ language }: Context, agreement: StoredAgreement): MarketingAgreement {
  const { id, uuid, category_id, property_deed_id, property_value, status } = agreement;
  const common = {
    id,
    uuid,
    category_id,
    property_deed_id,
    property_value,
    contract_status: status,
    active: !hasEnded(agreement),
  };
  // Before the registry's response, the wathq fields are left out altogether.
  if (status === 'pending_wathq') return common;
  // The last six digits of the deed number pick the district, so the same deed gets the same place
  // each time. For '310000000001' they give 1, the index of the second district. A deed number
  // without usable digits gives no district, and the place fields stay undefined.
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
    getConfigurations: (_, __, { origin }) => JSON.stringify(createAgreementConfiguration(origin)),
    getMyContracts: (_, { active, offset }, context) => {
      // Without the `active` argument, the agreements that haven't ended are listed. New
      // agreements are appended to the store, so reversing the filtered copy puts the latest
      // first.
      const agreements = getOwnAgreements(context)
        .filter((agreement) => hasEnded(agreement) !== (active ?? true))
        .reverse();
      // The offset counts agreements, not pages: 20 returns the 21st to the 40th, while
      // total_contracts still counts them all.
      const start = offset ?? 0;
      return {
        total_contracts: agreements.length,
        contracts: agreements
          .slice(start, start + PAGE_SIZE)
          .map((agreement) => toMarketingAgreement(context, agreement)),
      };
    },
    getContractById: (_, { contract_id }, context) =>
      toMarketingAgreement(context, requireAgreement(context, contract_id)),
    getExampleText: (_, { example }, { language }) => {
      // A value of 500000 with commissions of 2.5 percent gives 500000 * 2.5 / 100 = 12500, shown
      // as 12,500. Missing input counts as 0.
      const share = (Number(example?.property_value ?? 0) * sumCommissions(example ?? {})) / 100;
      const amount = share.toLocaleString('en');
      return language === 'ar'
        ? `مثال: عمولة هذا العقار ${amount} ريال`
        : `Example: the commission for this property is ${amount} SAR`;
    },
    // Renders the terms from the request without saving them; addContractParties does that.
    getDraftHTMLAgreement: (_, { contract_id, contract_info }, context) =>
      renderAgreementDraft(context, requireAgreement(context, contract_id), contract_info),
  },
  AgentsVerificationMutations: {
    newContract: (_, { property }, context) => {
      const { user_id } = requireUser(context);
      if (!property) throw localizedError(context, 'بيانات العقار ناقصة', 'Enter the property information');
      return { id: addAgreement(context.world, user_id, property).id };
    },
    addContractParties: (_, { contract_id, contract_info }, context) => {
      const agreement = requireAgreement(context, contract_id);
      const phone = parseMobileNumber(contract_info.second_phone_number ?? '');
      if (!phone)
        throw localizedError(
          context,
          'رقم جوال الطرف الثاني غير صحيح',
          'Enter a valid mobile number for the other party',
        );
      // Without an account for this number, the phone alone is stored, which is enough for
      // getOwnAgreements to match.
      const second = context.world.findByPhone(phone) ?? { phone };
      // The PDF depends on these fields: it needs `terms` and prints `agreedAt` as its date.
      const changes = { second, terms: contract_info, agreedAt: Date.now() };
      Object.assign(agreement, changes, { status: 'pending_second_acceptance' });
      return true;
    },
  },
};
