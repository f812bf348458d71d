import type { CRMPriorities } from '@/app/api/crm';
import { strings } from '@/app/texts';

export const priorityOptions = () =>
  (['low', 'normal', 'high'] satisfies CRMPriorities[]).map((value) => ({ value, label: strings(value) }));

/** Whether the client came for a listing here, or from elsewhere. */
export const sourceOptions = () => [
  { value: 'tarvik' as const, label: strings('tarvik') },
  { value: 'other' as const, label: strings('ejar_contract_commercial_unit_type_other') },
];
