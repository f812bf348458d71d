/** The `rent_period` of a listing: the time that its price pays for. */
export const rentPeriods = { DAILY: 1, MONTHLY: 2, YEARLY: 3 } as const;
