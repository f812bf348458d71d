import { useState } from 'react';

type Errors<Field extends string> = Partial<Record<Field, string>>;

/** The errors of the last press: they stay until the next one. */
export function useAuthValidation<Field extends string>(rules: () => Errors<Field>) {
  const [errors, setErrors] = useState<Errors<Field>>({});

  function validate() {
    const found = rules();
    setErrors(found);
    return !Object.values(found).some(Boolean);
  }
  return { errors, validate };
}
