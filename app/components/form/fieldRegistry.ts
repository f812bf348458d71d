import { createRef, type RefObject } from 'react';
import { Keyboard, type ScrollView, type TextInput, type View } from 'react-native';

interface RegisteredField {
  view: View;
  /** Ref to the field's text input. `current` is null if the field has no text input. */
  input?: RefObject<TextInput | null>;
}

const MARGIN = 16;
const PRECEDING = 2;
const FOLLOWING = 4;

// Sorts form fields by their position on the screen. The order of mounting doesn't help, because a field that
// appears later may be above the others.
function byPosition([, first]: [string, RegisteredField], [, second]: [string, RegisteredField]) {
  // Unit tests have no DOM, so the fields keep the order in which they were mounted.
  const position = first.view.compareDocumentPosition?.(second.view) ?? 0;
  return position & PRECEDING ? 1 : -(position & FOLLOWING);
}

// Finds the control to focus inside a field. Works only in browsers. Prefers the control with the error
// message, so that screen readers read the message aloud.
const findControl = (view: View & { querySelector?: ParentNode['querySelector'] }) =>
  view.querySelector?.<HTMLElement>('[aria-describedby]') ??
  view.querySelector?.<HTMLElement>('input, textarea, [tabindex="0"]');

/** Keeps track of the fields of a form and their positions, to scroll to a field and move the focus. */
export class FieldRegistry {
  readonly scrollViewRef = createRef<ScrollView>();
  private readonly fields = new Map<string, RegisteredField>();

  register(name: string, field: RegisteredField) {
    this.fields.set(name, field);
    return () => {
      if (this.fields.get(name) === field) this.fields.delete(name);
    };
  }

  private getSortedFields = () => [...this.fields].sort(byPosition);

  /** Focuses the text field after the given field. After the last text field, closes the keyboard. */
  focusNext(name: string) {
    const fields = this.getSortedFields();
    const following = fields.slice(fields.findIndex(([other]) => other === name) + 1);
    const next = following.find(([, { input }]) => input?.current)?.[1].input?.current;
    if (next) next.focus();
    else Keyboard.dismiss();
  }

  /** Scrolls to the first field for which `matches` returns true and focuses the field. */
  focusFirst(matches: (name: string) => boolean) {
    const field = this.getSortedFields().find(([name]) => matches(name))?.[1];
    if (!field) return;
    const scrollView = this.scrollViewRef.current as (ScrollView & { getInnerViewRef(): View }) | null;
    if (scrollView) {
      field.view.measureLayout(scrollView.getInnerViewRef(), (_, y) =>
        scrollView.scrollTo({ y: Math.max(0, y - MARGIN), animated: true }),
      );
    }
    const input = field.input?.current;
    if (!input) Keyboard.dismiss();
    (input ?? findControl(field.view))?.focus();
  }
}
