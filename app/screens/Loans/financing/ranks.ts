const soldiers = [
  'private',
  'first_private',
  'corporal',
  'second_sergeant',
  'sergeant',
  'first_sergeant',
  'staff_sergeant',
] as const;

const officers = [
  'lieutenant',
  'first_lieutenant',
  'captain',
  'major',
  'lieutenant_colonel',
  'colonel',
  'brigadier',
  'general',
  'marshal',
  'first_marshal',
] as const;

/** Military ranks, from lowest to highest. */
export const militaryRanks = [...soldiers, ...officers] as const;

export type MilitaryRank = (typeof militaryRanks)[number];

export const isOfficer = (rank?: MilitaryRank) => officers.some((officer) => officer === rank);
