import { useIsMutating } from '@tanstack/react-query';

const lookUps = ['getDistrictInfo', 'predictDetails'];

/** Where a chosen place lies is known a moment after the choice. Whoever confirms it waits for that. */
export const useIsLocating = () =>
  useIsMutating({ predicate: ({ options }) => lookUps.includes(String(options.mutationKey?.[0])) }) > 0;
