import { isNationalId } from '@/app/domain';
import { strings } from '@/app/texts';

const MIN_SALARY = 5000;

export const nationalId = (id: string) => !isNationalId(id) && strings('field_error_id');

export const enoughSalary = (salary?: number) =>
  salary !== undefined && salary < MIN_SALARY && strings('error_more_than_number', { value: MIN_SALARY - 1 });
