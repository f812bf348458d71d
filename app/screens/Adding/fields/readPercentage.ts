/** What the server takes for a number. An Arabic keyboard has a decimal sign of its own. */
export const readPercentage = (typed: string) =>
  /^\d*\.?\d*/.exec(typed.trim().replace(/[٫,]/, '.'))?.[0] ?? '';
