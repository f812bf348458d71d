/** Types of jobs for the loan form, with the bank's code and id of each type. */
export const jobs = [
  { code: 'CIVILIAN', label: 'civilian', id: 3 },
  { code: 'PRIVATE', label: 'private', id: 1 },
  { code: 'MILITARY', label: 'military', id: 2 },
  { code: 'RETIREE', label: 'retiree', id: 4 },
] as const;

export type Job = (typeof jobs)[number]['code'];

const [civilian] = jobs;

export const getJobId = (job: string) => (jobs.find(({ code }) => code === job) ?? civilian).id;

const rankLabels = [
  'corporal',
  'vice_sergeant',
  'first_class_sergeant',
  'master_sergeant',
  'lieutenant',
  'captain',
  'major',
  'lieutenant_colonel',
  'colonel',
  'brigadier_general',
  'general',
] as const;

export type Rank = Uppercase<(typeof rankLabels)[number]>;

/** Military ranks, from lowest to highest. */
export const ranks = rankLabels.map((label) => ({ label, code: label.toUpperCase() as Rank }));
