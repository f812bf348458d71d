/*
 * Offers the fees for residential and commercial rental contracts and accepts contract requests.
 * Two queries return the same fee information, which includes the number of finished contracts.
 * Each accepted request raises that number in the world, so the next query shows it. The
 * contract's own data is checked but not kept.
 */
import type { EjarFee, Resolvers } from '@/contract/generated/server';
import { localizedError, requireUser } from '../context';
import type { World } from '../world';
import { requireUploadedDeeds } from './deeds';

/** Transaction types of the fees for rental contracts. */
export const ejarTransactionTypes = { residential: 48, commercial: 49 } as const;

/**
 * Both languages travel to the client together, as JSON in the fee's description.
 */
const texts = {
  residential: {
    ar: { title: 'عقد سكني', features: ['يصدر خلال يوم عمل', 'موثق في منصة إيجار'] },
    en: {
      title: 'Residential contract',
      features: ['Issued within one working day', 'Registered with Ejar'],
    },
  },
  commercial: {
    ar: { title: 'عقد تجاري', features: ['يصدر خلال يومي عمل', 'موثق في منصة إيجار'] },
    en: {
      title: 'Commercial contract',
      features: ['Issued within two working days', 'Registered with Ejar'],
    },
  },
};

/**
 * `name` is in Arabic whatever the user's language is. A client that needs English, or the list of
 * features, has to parse `description`.
 */
const createEjarFee = (kind: keyof typeof ejarTransactionTypes, value: number): EjarFee => ({
  createdAt: '2026-01-04T08:00:00.000Z',
  updatedAt: '2026-01-04T08:00:00.000Z',
  type_id: ejarTransactionTypes[kind],
  name: texts[kind].ar.title,
  value,
  transaction_category: 2,
  category_name: 'عقود الإيجار',
  description: JSON.stringify(texts[kind]),
});

/**
 * An object and not a plain number, so that the mutations can raise the stored count in place.
 */
const countContracts = () => ({ done: 1240 });

/**
 * Built for each query, because `done_contracts` changes while the server runs.
 */
const getEjarInfo = (world: World) => ({
  residential: createEjarFee('residential', 199),
  commercial: createEjarFee('commercial', 349),
  done_contracts: world.getOrCreate(countContracts).done,
  residential_loyalty: [],
  commercial_loyalty: [],
  support_ids: [],
});

export const rentalContracts: Resolvers = {
  InfoQueries: { EjarInfo: (_, __, { world }) => getEjarInfo(world) },
  OfficesQueries: { Ejar: () => ({}) },
  EjarQueries: { EjarInfo: (_, __, { world }) => getEjarInfo(world) },
  RequestsMutations: {
    residentialRentContract: (_, { contract }, context) => {
      requireUser(context);
      const { owner_type, deed_image, power_of_attorney_image } = contract;
      // Only an agent has to prove the right to act for the owner, so other owner types may leave
      // out the power of attorney.
      if (owner_type === 'agent' && !power_of_attorney_image) {
        throw localizedError(context, 'أرفق صورة الوكالة', 'Attach the power of attorney');
      }
      // Both images are passed on even if the optional one is missing.
      requireUploadedDeeds(context, [deed_image, power_of_attorney_image]);
      // Comes after the checks, so a refused request doesn't raise the count.
      context.world.getOrCreate(countContracts).done += 1;
      return true;
    },
    // Takes the `cr_image` in place of a power of attorney and has no rule that depends on the
    // owner type.
    commercialRentContract: (_, { contract }, context) => {
      requireUser(context);
      requireUploadedDeeds(context, [contract.deed_image, contract.cr_image]);
      context.world.getOrCreate(countContracts).done += 1;
      return true;
    },
  },
};
