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
import { neverSettleAfterSessionChange } from '@/app/core/session';
import { useSubmit } from '../useSubmit';
import { FieldRegistry } from './fieldRegistry';
import { FormUploads } from './formUploads';

interface FormOptions<Values extends FieldValues> {
  /** The mutation key. Only one mutation with the same key can run at a time. */
  key: Parameters<typeof useSubmit>[0];
  defaultValues: Values;
  /**
   * Values from the server, which may load late or several times. Values that the user has changed are kept.
   * The form can't be submitted before the values have loaded.
   */
  stored?: { [Name in keyof Values]?: NoInfer<Values[Name]> | null } | null;
  /** Determines when errors first appear. By default, they appear after the first submit. */
  mode?: UseFormProps<Values>['mode'];
  /**
   * Determines when errors are updated after the first submit: on each change (default), or on the next
   * submit.
   */
  reValidateMode?: 'onChange' | 'onSubmit';
  /**
   * Called with all values, and with only the changed values. The form is busy until the returned promise
   * settles.
   */
  submit: (values: NoInfer<Values>, changed: Partial<NoInfer<Values>>) => unknown;
}

/** The parts of a form that are needed by the components around the fields. */
export interface FormFrame {
  submit: () => void;
  isBusy: boolean;
  isLoading: boolean;
  /**
   * True while the values are being submitted. The fields are locked then, because later changes would not be
   * submitted.
   */
  isSending: boolean;
  fieldRegistry: FieldRegistry;
}

export interface Form<Values extends FieldValues> extends UseFormReturn<Values>, FormFrame {
  uploads: FormUploads;
}

// Uses the default only if the stored value is null or undefined, not for empty text, 0, or false.
function fillWithDefaults<Values extends FieldValues>(
  defaults: Values,
  stored: FormOptions<Values>['stored'],
): Values {
  const names = Object.keys(defaults) as (keyof Values)[];
  return Object.fromEntries(names.map((name) => [name, stored?.[name] ?? defaults[name]])) as Values;
}

const keepChanges = { keepDirtyValues: true, keepErrors: true, keepIsSubmitted: true, keepTouched: true };
const keepNothing = { keepDirtyValues: false, keepErrors: false, keepIsSubmitted: false, keepTouched: false };

function createForm<Values extends FieldValues>(values: Values) {
  const control = createFormControl<Values>({ defaultValues: values as DefaultValues<Values> });
  const setFieldValue = control.setValue as (field: string, file: string, settings: object) => void;
  return {
    ...control,
    uploads: new FormUploads((field, file) => setFieldValue(field, file, { shouldDirty: true })),
  };
}

export function useForm<Values extends FieldValues>(options: FormOptions<Values>): Form<Values> {
  const { key, stored, mode, reValidateMode, submit } = options;
  const values = fillWithDefaults(options.defaultValues, stored);
  const [{ formControl, uploads }] = useState(() => createForm(values));
  const [fieldRegistry] = useState(() => new FieldRegistry());

  useEffect(() => {
    uploads.isFormOpen = true;
    return () => {
      uploads.isFormOpen = false;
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

  const routeKey = useContext(NavigationRouteContext)?.key;
  useEffect(() => {
    if (!routeKey) return;
    let clearUnsavedInput: () => void = noop;
    const unsubscribe = formControl.subscribe({
      formState: { isDirty: true, values: true },
      callback: ({ name }) => {
        // Don't use `isDirty` of the form state: `isDirty` becomes false when stored values are loaded, even
        // if the user has already changed a field.
        const isChanged = formControl.control._getDirty();
        // A change without a field name comes from loading stored values, not from the user.
        if (isChanged && !name) return;
        clearUnsavedInput();
        clearUnsavedInput = isChanged ? markUnsavedInput(routeKey) : noop;
      },
    });
    return () => {
      unsubscribe();
      clearUnsavedInput();
    };
  }, [formControl, routeKey]);

  // Validates all fields after each change, because a check may compare several fields.
  useEffect(() => {
    if (reValidateMode === 'onSubmit') return;
    return formControl.subscribe({
      formState: { values: true },
      callback: ({ isSubmitted }) => isSubmitted && formControl.trigger(),
    });
  }, [formControl, reValidateMode]);

  async function validateFields() {
    let validValues: Values | undefined;
    const keepValidValues = (values: Values) => {
      validValues = values;
    };
    await state.handleSubmit(keepValidValues, () =>
      fieldRegistry.focusFirst((name) => state.getFieldState(name as never).invalid),
    )();
    return validValues;
  }

  const [isSending, setIsSending] = useState(false);
  const {
    submit: startSubmit,
    isPending,
    isSending: isOwnSubmit,
  } = useSubmit(key, async (checkedValues: Values, uploadsFinished?: Promise<boolean>) => {
    if (uploadsFinished && !(await uploadsFinished)) return;
    // Validate again after an upload, because the user may have changed values meanwhile.
    const validValues = uploadsFinished ? await validateFields() : checkedValues;
    if (!validValues) return;
    const dirty = Object.entries(state.getValues(undefined, { dirtyFields: true }));
    const changed = Object.fromEntries(dirty.filter(([name]) => name in validValues)) as Partial<Values>;
    setIsSending(true);
    try {
      await submit(validValues, changed);
    } finally {
      setIsSending(false);
    }
  });

  async function submitForm() {
    if (isLoading) return;
    const uploadsFinished = uploads.isBusy()
      ? neverSettleAfterSessionChange(uploads.waitForAll())
      : undefined;
    const validValues = await validateFields();
    if (validValues) startSubmit(validValues, uploadsFinished);
  }

  return {
    ...state,
    // Discard the user's changes. Without `keepNothing`, `reset` would use `resetOptions` and keep them.
    reset: (next, options) => state.reset(next, { ...keepNothing, ...options }),
    submit: submitForm,
    isBusy: isPending,
    // `isSending` alone isn't enough: it stays true if the session ends during a submit, because the
    // `finally` block above never runs then.
    isSending: isOwnSubmit && isSending,
    isLoading,
    fieldRegistry,
    uploads,
  };
}
