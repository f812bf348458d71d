import type { ComponentType } from 'react';

// Filled by each feature's routes.ts through `declare global`.
declare global {
  namespace ReactNavigation {
    interface RootParamList {}
  }
}

// Navigator types refuse the open interface itself and take this copy of it.
export type RouteParams = {
  [Name in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Name];
};
export type RouteName = keyof RouteParams & string;

/** A route opened without params gets no record at all, hence the two shapes. */
export type ParamsArgument<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

export interface Tracked {
  /** The name that analytics know it by. */
  trackedAs?: string;
}

export interface RouteFrame extends Tracked {
  /** For steps of one form, and for screens that take each other's place. */
  animation?: 'none';
  /** A guest signs in first, in the page's own place. */
  forMembers?: true;
}

interface Subject<Params> {
  /**
   * What the page is about. Links may lack it: they find a page that says so instead.
   */
  about: (params: Partial<Params>) => unknown;
  opensAnew?: undefined;
}

interface OwnSubject<Params> {
  /** Its text tells the pages apart. A record won't do: the text of each is "[object Object]". */
  about: (params: Partial<Params>) => string | number | boolean | null | undefined;
  /**
   * Opened for something else, it lies on the page that is there already, and no answer that one
   * still waits for meets it. Otherwise that page turns to the new subject.
   */
  opensAnew: true;
}

// A screen is loaded when it is first opened, but for those that every start shows.
export type Routes = {
  [Name in RouteName]: RouteFrame &
    ({ load: () => Promise<ComponentType> } | { get: () => ComponentType }) &
    (undefined extends RouteParams[Name]
      ? { about?: undefined; opensAnew?: undefined }
      : Subject<RouteParams[Name]> | OwnSubject<RouteParams[Name]>);
};
