/** Formats a date in the device's own date format. */
export const formatPaymentDate = (time?: number | null) =>
  time ? new Date(time).toLocaleDateString() : '---';
