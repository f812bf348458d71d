import type { ComponentType } from 'react';

// Each feature adds its screens and their params to `RootParamList` in its `routes.ts`.
declare global {
  namespace ReactNavigation {
    interface RootParamList {}
  }
}

// Copies `RootParamList` to a type, because the types of React Navigation don't accept the interface.
export type RouteParams = {
  [Name in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Name];
};
export type RouteName = keyof RouteParams & string;

/** The `params` argument of `navigate`. Optional for screens that can be opened without params. */
export type NavigateArguments<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

export interface AnalyticsNameOption {
  /** Name of the screen or modal in analytics. */
  analyticsName?: string;
}

export interface RouteOptions extends AnalyticsNameOption {
  /** Opens the screen without an animation: for steps of a form, and for screens that replace each other. */
  animation?: 'none';
  /** Requires a signed-in user. Guests see the sign-in form in place of the screen. */
  requiresSignIn?: true;
}

interface ScreenWithSubject<Params> {
  /**
   * Returns the param that the screen can't work without, such as an id. If this param is missing, for
   * example in an incomplete link, the user sees a "not found" screen.
   */
  about: (params: Partial<Params>) => unknown;
  opensScreenPerId?: undefined;
}

interface ScreenPerSubject<Params> {
  /**
   * Returns the id of the item that the screen shows, such as a listing's id. Must not return an object: ids
   * are converted to text, and every object would become "[object Object]". All items would then share one
   * screen.
   */
  about: (params: Partial<Params>) => string | number | boolean | null | undefined;
  /**
   * Opens a second screen on top if the screen is already open for another id. Without this option, the open
   * screen changes to the new id, and a late response for the old id could appear on it.
   */
  opensScreenPerId: true;
}

// The definitions of all screens. Most screens use `load`, which imports the screen when it is first opened.
// Screens that appear whenever the app starts use `get`, because they are needed immediately.
export type RouteDefinitions = {
  [Name in RouteName]: RouteOptions &
    ({ load: () => Promise<ComponentType> } | { get: () => ComponentType }) &
    (undefined extends RouteParams[Name]
      ? { about?: undefined; opensScreenPerId?: undefined }
      : ScreenWithSubject<RouteParams[Name]> | ScreenPerSubject<RouteParams[Name]>);
};
