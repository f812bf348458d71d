/** Values of a listing's `rent_period`, the period that the price covers. */
export const rentPeriods = { DAILY: 1, MONTHLY: 2, YEARLY: 3 } as const;
