import { strings } from '@/app/texts';

const MIN_SALARY = 5000;

export const getSalaryError = (salary?: number) =>
  salary !== undefined && salary < MIN_SALARY && strings('error_more_than_number', { value: MIN_SALARY - 1 });
