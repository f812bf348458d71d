import type { CommercialRentContract, ResidentialRentContract } from './operations';

type BothContracts = Omit<ResidentialRentContract, 'unit_number'> &
  Omit<CommercialRentContract, 'unit_number'>;

/** Form values of both contract types. Each step fills in only some of these fields. */
export interface ContractValues extends Partial<BothContracts> {
  /** Text for a home, number for commercial premises. */
  unit_number?: string | number;
  ui_owner_birth_date?: number;
  ui_tenant_birth_date?: number;
}

/** The form values from all steps that the user has completed. Each step passes them on to the next step. */
export interface ContractFields extends ContractValues {
  ui: { contract_title: string };
}
