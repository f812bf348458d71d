import type { CRMPriorities } from '@/app/api/crm';
import { strings } from '@/app/texts';

export const getCrmPriorityOptions = () =>
  (['low', 'normal', 'high'] satisfies CRMPriorities[]).map((value) => ({ value, label: strings(value) }));

/** Returns the options for where a client came from: a listing in this app, or elsewhere. */
export const getClientSourceOptions = () => [
  { value: 'tarvik' as const, label: strings('tarvik') },
  { value: 'other' as const, label: strings('ejar_contract_commercial_unit_type_other') },
];
