import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import {
  createFormControl,
  type DefaultValues,
  type FieldValues,
  type UseFormProps,
  type UseFormReturn,
  useForm as useFormState,
} from 'react-hook-form';
import { noop } from '@/app/core/helpers';
import { markUnsavedInput } from '@/app/core/navigation';
import { useSubmit } from '../useSubmit';
import { FieldSpots } from './fieldSpots';
import { Uploads } from './uploads';

interface FormOptions<Values extends FieldValues> {
  /** Names the order. */
  key: Parameters<typeof useSubmit>[0];
  defaultValues: Values;
  /**
   * What the server holds. It may come late and again: what the user has changed stays. A form
   * whose stored values are not there yet submits nothing.
   */
  stored?: { [Name in keyof Values]?: NoInfer<Values[Name]> | null } | null;
  /** Under this name what was typed is kept when the form is closed, until it is reset. */
  keptAs?: string;
  /** When errors first show: at the first press, unless another moment is named. */
  mode?: UseFormProps<Values>['mode'];
  /** After the first press errors follow each change, or else stay until the next press. */
  reValidateMode?: 'onChange' | 'onSubmit';
  /** Gets all values, and those that the user has changed. The form is busy until it is done. */
  submit: (values: NoInfer<Values>, changed: Partial<NoInfer<Values>>) => unknown;
}

/** What a form's frame needs of it. */
export interface FormFrame {
  submit: () => void;
  isBusy: boolean;
  isLoading: boolean;
  /** These very values are on their way: what would be changed now would be in none that are sent. */
  isSending: boolean;
  spots: FieldSpots;
}

export interface Form<Values extends FieldValues> extends UseFormReturn<Values>, FormFrame {
  uploads: Uploads;
}

// A default stands for what is absent, never for an empty text, 0 or false.
function fill<Values extends FieldValues>(defaults: Values, stored: FormOptions<Values>['stored']): Values {
  const names = Object.keys(defaults) as (keyof Values)[];
  return Object.fromEntries(names.map((name) => [name, stored?.[name] ?? defaults[name]])) as Values;
}

const keepChanges = { keepDirtyValues: true, keepErrors: true, keepIsSubmitted: true, keepTouched: true };
const keepNothing = { keepDirtyValues: false, keepErrors: false, keepIsSubmitted: false, keepTouched: false };

function createForm<Values extends FieldValues>(values: Values) {
  const control = createFormControl<Values>({ defaultValues: values as DefaultValues<Values> });
  const store = control.setValue as (field: string, file: string, settings: object) => void;
  return { ...control, uploads: new Uploads((field, file) => store(field, file, { shouldDirty: true })) };
}

const kept = new Map<string, unknown>();

function takeUpForm<Values extends FieldValues>(values: Values, keptAs?: string) {
  if (!keptAs) return createForm(values);
  const form = (kept.get(keptAs) ?? createForm(values)) as ReturnType<typeof createForm<Values>>;
  kept.set(keptAs, form);
  return form;
}

export function useForm<Values extends FieldValues>(options: FormOptions<Values>): Form<Values> {
  const { key, stored, keptAs, mode, reValidateMode, submit } = options;
  const values = fill(options.defaultValues, stored);
  const [{ formControl, uploads }] = useState(() => takeUpForm(values, keptAs));
  const [spots] = useState(() => new FieldSpots());

  useEffect(() => {
    uploads.isWanted = true;
    return () => {
      uploads.isWanted = false;
    };
  }, [uploads]);

  const isLoading = 'stored' in options && !stored;
  const state = useFormState<Values>({
    formControl,
    mode,
    reValidateMode: 'onSubmit',
    shouldFocusError: false,
    values: stored ? values : undefined,
    resetOptions: keepChanges,
  });

  const pageKey = useContext(NavigationRouteContext)?.key;
  useEffect(() => {
    if (!pageKey) return;
    let forget: () => void = noop;
    const end = formControl.subscribe({
      formState: { isDirty: true, values: true },
      callback: ({ name }) => {
        // A load resets the form's own `isDirty`, whatever was changed before it.
        const isChanged = formControl.control._getDirty();
        // One that comes late names no field: nobody has changed anything.
        if (isChanged && !name) return;
        forget();
        forget = isChanged ? markUnsavedInput(pageKey) : noop;
      },
    });
    return () => {
      end();
      forget();
    };
  }, [formControl, pageKey]);

  // All fields are looked at again: what is typed in one may be wrong beside another.
  useEffect(() => {
    if (reValidateMode === 'onSubmit') return;
    return formControl.subscribe({
      formState: { values: true },
      callback: ({ isSubmitted }) => isSubmitted && formControl.trigger(),
    });
  }, [formControl, reValidateMode]);

  async function check() {
    let typed: Values | undefined;
    const keep = (values: Values) => {
      typed = values;
    };
    await state.handleSubmit(keep, () =>
      spots.showFirst((name) => state.getFieldState(name as never).invalid),
    )();
    return typed;
  }

  const [isSending, setIsSending] = useState(false);
  const {
    submit: startSubmit,
    isPending,
    isSending: isOwn,
  } = useSubmit(key, async (checked: Values, sending?: Promise<boolean>) => {
    if (sending && !(await sending)) return;
    // Something may have been changed while a file was on its way.
    const typed = sending ? await check() : checked;
    if (!typed) return;
    const dirty = Object.entries(state.getValues(undefined, { dirtyFields: true }));
    const changed = Object.fromEntries(dirty.filter(([name]) => name in typed)) as Partial<Values>;
    setIsSending(true);
    try {
      await submit(typed, changed);
    } finally {
      setIsSending(false);
    }
  });

  async function press() {
    if (isLoading) return;
    const sending = uploads.isBusy() ? uploads.finish() : undefined;
    const typed = await check();
    if (typed) startSubmit(typed, sending);
  }

  return {
    ...state,
    // A load keeps what was changed, whoever clears the form does not.
    reset: (next, options) => state.reset(next, { ...keepNothing, ...options }),
    submit: press,
    isBusy: isPending,
    // An order that the end of a login has cut short never gets to its `finally`. What is kept under
    // a name may be on its way from an earlier opening, whose answer clears it.
    isSending: isPending && (isOwn ? isSending : Boolean(keptAs)),
    isLoading,
    spots,
    uploads,
  };
}
