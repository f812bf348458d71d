/**
 * Ids that tell the server what a payment is for. Only these ids are fixed: all others come from the server.
 */
export const transactionTypes = {
  dailyRentBooking: 41,
  biddingParticipation: 53,
  walletTopUp: 62,
  rentDownPayment: 70,
} as const;
