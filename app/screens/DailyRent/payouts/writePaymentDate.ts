/** As the device writes its dates. */
export const writePaymentDate = (time?: number | null) =>
  time ? new Date(time).toLocaleDateString() : '---';
