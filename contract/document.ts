import type { Operations } from './generated';

/**
 * The text of an operation. For the compiler it also knows what the server answers and which
 * variables it needs: `Answer` and `Variables` read them, by the constant's name.
 */
export type Document<Name extends keyof Operations = keyof Operations> = string & {
  readonly operation: Name;
};

export type Answer<Name extends keyof Operations> = Operations[Name]['answer'];
export type Variables<Name extends keyof Operations> = Operations[Name]['variables'];
