import { createRef, type RefObject } from 'react';
import { Keyboard, type ScrollView, type TextInput, type View } from 'react-native';

interface Spot {
  view: View;
  /** Holds nothing unless the field is typed in. */
  input?: RefObject<TextInput | null>;
}

const MARGIN = 16;
const PRECEDING = 2;
const FOLLOWING = 4;

// A field that appears later may stand above the others.
function byPosition([, one]: [string, Spot], [, other]: [string, Spot]) {
  // Tests have no document; there the fields keep the order of their appearance.
  const position = one.view.compareDocumentPosition?.(other.view) ?? 0;
  return position & PRECEDING ? 1 : -(position & FOLLOWING);
}

// A browser can find the control that the error is read with. Where none is, the first one has to do.
const controlIn = (view: View & { querySelector?: ParentNode['querySelector'] }) =>
  view.querySelector?.<HTMLElement>('[aria-describedby]') ??
  view.querySelector?.<HTMLElement>('input, textarea, [tabindex="0"]');

/** Where the fields of a form stand on the screen. */
export class FieldSpots {
  readonly scroll = createRef<ScrollView>();
  private readonly fields = new Map<string, Spot>();

  set(name: string, spot: Spot) {
    this.fields.set(name, spot);
    return () => {
      if (this.fields.get(name) === spot) this.fields.delete(name);
    };
  }

  private inOrder = () => [...this.fields].sort(byPosition);

  /** From one input to the next, past whatever is not typed. Behind the last one the keyboard closes. */
  goOn(name: string) {
    const fields = this.inOrder();
    const following = fields.slice(fields.findIndex(([other]) => other === name) + 1);
    const next = following.find(([, { input }]) => input?.current)?.[1].input?.current;
    if (next) next.focus();
    else Keyboard.dismiss();
  }

  /** Brings the first of these fields into view, and the focus to it. */
  showFirst(isMeant: (name: string) => boolean) {
    const spot = this.inOrder().find(([name]) => isMeant(name))?.[1];
    if (!spot) return;
    const list = this.scroll.current as (ScrollView & { getInnerViewRef(): View }) | null;
    if (list) {
      spot.view.measureLayout(list.getInnerViewRef(), (_, y) =>
        list.scrollTo({ y: Math.max(0, y - MARGIN), animated: true }),
      );
    }
    const input = spot.input?.current;
    if (!input) Keyboard.dismiss();
    (input ?? controlIn(spot.view) ?? spot.view).focus();
  }
}
