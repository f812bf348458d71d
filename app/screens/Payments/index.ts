export { BankConfirmationNotice } from './payment/BankConfirmationNotice';
export { BankConfirmationPages } from './payment/BankConfirmationPages';
export { isWithinWalletBalance, payFromWallet } from './payment/payFromWallet';
export { usePaymentWithoutDuplicates } from './payment/usePaymentWithoutDuplicates';
