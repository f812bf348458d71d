import type { ComponentType } from 'react';
import type { TranslationKey } from '@/app/texts';
import type { Tracked } from './types';

// Filled by each feature's routes.ts through `declare global`.
declare global {
  interface ModalParamList {}
}

export type GlobalModalType = keyof ModalParamList & string;

/** The props of a modal's content. */
export type ModalParams<Type extends GlobalModalType> = ModalParamList[Type] extends undefined
  ? object
  : ModalParamList[Type];

/** What opens a modal: its type, and its params where it has any. */
export type OpenedModal = {
  [Type in GlobalModalType]: undefined extends ModalParamList[Type]
    ? { type: Type; params?: undefined }
    : { type: Type; params: ModalParamList[Type] };
}[GlobalModalType];

export interface ModalFrame extends Tracked {
  /** By default the name of the district that the map shows. */
  title?: TranslationKey;
  hideBackButton?: boolean;
  /** The scroll area follows its content instead of having the fixed size. */
  contentHeight?: boolean;
  /** The content gets the whole height and scrolls by itself. */
  fillsDrawer?: boolean;
  /** The content draws a dialog of its own. */
  noDrawer?: boolean;
}

export type Modals = {
  [Type in GlobalModalType]: ModalFrame & { load: () => Promise<ComponentType<ModalParams<Type>>> };
};
