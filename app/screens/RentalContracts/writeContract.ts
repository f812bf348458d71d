import { type CalendarName, formatUtcToDate } from '@/ui-kit';
import type { CommercialRentContract, ResidentialRentContract } from './operations';
import type { ContractFields, ContractValues } from './values';

// Each page let go only what its checks had passed, so that nothing which the server needs is missing.
const withoutEmpty = <Contract>(values: ContractValues) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== '')) as Contract;

function writeDate(instant = 0, calendar?: CalendarName) {
  const { date, month, year } = formatUtcToDate(instant, calendar);
  return `${date} / ${month + 1} / ${year}`;
}

export function writeResidentialContract(fields: ContractFields): ResidentialRentContract {
  const { ui, ui_owner_birth_date, ui_tenant_birth_date, ...values } = fields;
  return withoutEmpty({
    ...values,
    owner_birth_date: writeDate(ui_owner_birth_date, values.owner_birth_date_type),
    tenant_birth_date: writeDate(ui_tenant_birth_date, values.tenant_birth_date_type),
  });
}

export const writeCommercialContract = ({ ui, ...values }: ContractFields) =>
  withoutEmpty<CommercialRentContract>(values);
