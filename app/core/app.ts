// Passing values that several screens share and that are never stored.
export const app: {
  // How far down an opened listing its payment plan lies.
  installmentPaymentsY?: number;
} = {};
