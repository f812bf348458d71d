import type { Resolvers } from '@/contract/generated/server';

export const construction: Resolvers = {
  // The service partners call back, so only the phone number is required.
  RequestMutations: { create: (_, { construction: request }) => Boolean(request?.phone) },
};
