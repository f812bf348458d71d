/** What several screens share for a moment; nothing of it is stored. */
export const app: {
  /** How far down an opened listing its payment plan lies. */
  installmentPaymentsY?: number;
} = {};
