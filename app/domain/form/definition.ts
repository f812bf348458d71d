interface Texts {
  ar: string;
  en: string;
}
interface Labels {
  ar: string[];
  en: string[];
}

export interface FieldDefinition {
  name: Texts;
  type: 'radio' | 'options' | 'dropdown' | 'tags' | 'taps' | 'slider' | 'text-numeric' | 'text-input';
  /** A choice is stored as its position plus `startingValue`. */
  values?: Labels & { startingValue: number };
  range?: { min: number; max: number };
  placeholder?: Texts;
  /** Only on fields that must be filled in. */
  errorMessage?: Texts;
  default?: number | string | null;
  graphqlType: 'Int' | 'Float' | 'String';
}

const offAndOn = { startingValue: 0, ar: ['لا يوجد', 'يوجد'], en: ['Not available', 'Available'] };

export const toggle = (ar: string, en: string, standard = 0): FieldDefinition => ({
  name: { ar, en },
  type: 'radio',
  values: offAndOn,
  default: standard,
  graphqlType: 'Int',
});

export const slider = (
  ar: string,
  en: string,
  min: number,
  max: number,
  standard: number,
): FieldDefinition => ({
  name: { ar, en },
  type: 'slider',
  range: { min, max },
  default: standard,
  graphqlType: 'Int',
});

/** "1", "2", "3", "4", "5+": the last number stands for all above it too. */
export function upTo(from: number, last: number): Labels {
  const labels = Array.from({ length: last - from + 1 }, (_, index) => String(from + index));
  labels[labels.length - 1] += '+';
  return { ar: labels, en: labels };
}

export const choices = (
  type: 'options' | 'dropdown' | 'tags' | 'taps',
  ar: string,
  en: string,
  startingValue: number,
  labels: Labels,
  standard: number,
  errorMessage?: Texts,
): FieldDefinition => ({
  name: { ar, en },
  type,
  values: { startingValue, ...labels },
  ...(errorMessage && { errorMessage }),
  default: standard,
  graphqlType: 'Int',
});

export const number = (
  ar: string,
  en: string,
  min: number,
  max: number,
  texts?: Pick<FieldDefinition, 'placeholder' | 'errorMessage'>,
): FieldDefinition => ({
  name: { ar, en },
  type: 'text-numeric',
  range: { min, max },
  ...texts,
  default: null,
  graphqlType: 'Float',
});

export const text = (ar: string, en: string): FieldDefinition => ({
  name: { ar, en },
  type: 'text-input',
  default: '',
  graphqlType: 'String',
});
