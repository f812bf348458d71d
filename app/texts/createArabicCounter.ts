/**
 * Returns a function that formats a count in Arabic, where the noun has different forms for 1, 2, 3 to 10,
 * and more than 10.
 */
export const createArabicCounter =
  (one: string, two: string, few: string, many: string) => (count: number) => {
    if (count === 1 || count === 2) return count === 1 ? one : two;
    return `${count} ${count > 10 ? many : few}`;
  };
