export { BankNotice } from './payment/BankNotice';
export { BankPages } from './payment/BankPages';
export { isWithinBalance, payFromWallet } from './payment/payFromWallet';
export { usePayment } from './payment/usePayment';
