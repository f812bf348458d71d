/** The Arabic noun of a counted thing changes with its number: one, two, 3 to 10, and from 11 on. */
export const counted = (one: string, two: string, few: string, many: string) => (count: number) => {
  if (count === 1 || count === 2) return count === 1 ? one : two;
  return `${count} ${count > 10 ? many : few}`;
};
