/*
 * Turns the values gathered by the form steps into the contract that is sent to the API. Values
 * that exist just for the screens are taken out first, and then empty strings are dropped, while 0
 * and false stay.
 */
import { type CalendarName, formatUtcToDate } from '@/ui-kit';
import type { CommercialRentContract, ResidentialRentContract } from './operations';
import type { ContractFields, ContractValues } from './values';

// Leaves out empty optional fields. The cast is safe, because every step has already checked its required
// fields.
const withoutEmpty = <Contract>(values: ContractValues) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== '')) as Contract;

function formatContractDate(instant = 0, calendar?: CalendarName) {
  const { date, month, year } = formatUtcToDate(instant, calendar);
  // Months count from 0, so 5 Shawwal, with month 9, becomes '5 / 10 / 1415'.
  return `${date} / ${month + 1} / ${year}`;
}

export function buildResidentialContract(fields: ContractFields): ResidentialRentContract {
  // These three are taken out of values, so they don't reach the API.
  const { ui, ui_owner_birth_date, ui_tenant_birth_date, ...values } = fields;
  // Each date is written in the calendar named by its own type field, so the two have to be sent
  // together.
  return withoutEmpty({
    ...values,
    owner_birth_date: formatContractDate(ui_owner_birth_date, values.owner_birth_date_type),
    tenant_birth_date: formatContractDate(ui_tenant_birth_date, values.tenant_birth_date_type),
  });
}

/**
 * Takes out ui alone and formats no dates.
 */
export const buildCommercialContract = ({ ui, ...values }: ContractFields) =>
  withoutEmpty<CommercialRentContract>(values);
