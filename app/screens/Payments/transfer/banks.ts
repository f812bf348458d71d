import { settings } from '@/app/core/settings';

export const wireTransferBanks = settings.wireTransferBanks;
export type BankCode = keyof typeof wireTransferBanks;
export const bankCodes = Object.keys(wireTransferBanks) as BankCode[];
