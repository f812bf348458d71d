import type { CommercialRentContract, ResidentialRentContract } from './operations';

type BothContracts = Omit<ResidentialRentContract, 'unit_number'> &
  Omit<CommercialRentContract, 'unit_number'>;

/** What the pages of either contract ask for. Each page holds its own part of it. */
export interface ContractValues extends Partial<BothContracts> {
  /** Typed as a text for a home and as a number for business premises. */
  unit_number?: string | number;
  ui_owner_birth_date?: number;
  ui_tenant_birth_date?: number;
}

/** What all pages so far have gathered. */
export interface ContractFields extends ContractValues {
  ui: { contract_title: string };
}
