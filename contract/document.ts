import type { Operations } from './generated';

/**
 * The text of a GraphQL operation, typed with the name of its constant. `ResponseData` and `Variables` use
 * that name to find the types of the operation's response and variables.
 */
export type Document<Name extends keyof Operations = keyof Operations> = string & {
  readonly operation: Name;
};

export type ResponseData<Name extends keyof Operations> = Operations[Name]['answer'];
export type Variables<Name extends keyof Operations> = Operations[Name]['variables'];
