/** What is paid for, as the server numbers it. All other numbers come from its own records. */
export const transactionTypes = {
  dailyRentBooking: 41,
  biddingParticipation: 53,
  walletTopUp: 62,
  rentDownPayment: 70,
} as const;
