import type { Resolvers } from '@/contract/generated/server';

export const construction: Resolvers = {
  // The partners call back: the phone is all that they need.
  RequestMutations: { create: (_, { construction: asked }) => Boolean(asked?.phone) },
};
