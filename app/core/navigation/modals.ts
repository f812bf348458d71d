import type { ComponentType } from 'react';
import type { TranslationKey } from '@/app/texts';
import type { AnalyticsNameOption } from './types';

// Each feature adds its modals and their params to `ModalParamList` in its `routes.ts`.
declare global {
  interface ModalParamList {}
}

export type GlobalModalType = keyof ModalParamList & string;

/** Props of the component inside a modal. */
export type ModalParams<Type extends GlobalModalType> = ModalParamList[Type] extends undefined
  ? object
  : ModalParamList[Type];

/** The type of the modal to open, with its params if it takes any. */
export type ModalWithParams = {
  [Type in GlobalModalType]: undefined extends ModalParamList[Type]
    ? { type: Type; params?: undefined }
    : { type: Type; params: ModalParamList[Type] };
}[GlobalModalType];

export interface ModalOptions extends AnalyticsNameOption {
  /** Title of the modal. Defaults to the name of the district shown on the map. */
  title?: TranslationKey;
  hideBackButton?: boolean;
  /** Makes the modal as high as its content. By default the height is fixed. */
  contentHeight?: boolean;
  /** Gives the content the full height of the drawer, without a scroll view around it. */
  fillsDrawer?: boolean;
  /** Renders the content without a drawer, because the content shows its own dialog. */
  noDrawer?: boolean;
}

export type ModalDefinitions = {
  [Type in GlobalModalType]: ModalOptions & { load: () => Promise<ComponentType<ModalParams<Type>>> };
};
