import { strings } from '@/app/texts';

/** 0 and false are answers. */
export const required = (value: unknown) =>
  (value === undefined || value === null || value === '') && strings('field_error_required');
