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
  /** The labels of the choices. The stored value is the index of the label plus `startingValue`. */
  values?: Labels & { startingValue: number };
  range?: { min: number; max: number };
  placeholder?: Texts;
  /** Shown if the field is empty. Only set for required fields. */
  errorMessage?: Texts;
  default?: number | string | null;
  graphqlType: 'Int' | 'Float' | 'String';
}

const offAndOn = { startingValue: 0, ar: ['لا يوجد', 'يوجد'], en: ['Not available', 'Available'] };

export const defineToggleField = (ar: string, en: string, defaultValue = 0): FieldDefinition => ({
  name: { ar, en },
  type: 'radio',
  values: offAndOn,
  default: defaultValue,
  graphqlType: 'Int',
});

export const defineSliderField = (
  ar: string,
  en: string,
  min: number,
  max: number,
  defaultValue: number,
): FieldDefinition => ({
  name: { ar, en },
  type: 'slider',
  range: { min, max },
  default: defaultValue,
  graphqlType: 'Int',
});

/**
 * Returns the labels "1", "2", "3", and so on. The last label gets a "+" because it also stands for higher
 * numbers.
 */
export function createNumberLabelsEndingInPlus(from: number, last: number): Labels {
  const labels = Array.from({ length: last - from + 1 }, (_, index) => String(from + index));
  labels[labels.length - 1] += '+';
  return { ar: labels, en: labels };
}

export const defineChoiceField = (
  type: 'options' | 'dropdown' | 'tags' | 'taps',
  ar: string,
  en: string,
  startingValue: number,
  labels: Labels,
  defaultValue: number,
  errorMessage?: Texts,
): FieldDefinition => ({
  name: { ar, en },
  type,
  values: { startingValue, ...labels },
  ...(errorMessage && { errorMessage }),
  default: defaultValue,
  graphqlType: 'Int',
});

export const defineNumberField = (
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

export const defineTextField = (ar: string, en: string): FieldDefinition => ({
  name: { ar, en },
  type: 'text-input',
  default: '',
  graphqlType: 'String',
});
