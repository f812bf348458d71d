export { deedNumber, mobileNumber, nationalId, required, requiredWith } from './checks';
export {
  FormButtonsGroup,
  FormCheckbox,
  FormDropdown,
  FormNumberInput,
  FormRadioList,
  FormSwitch,
} from './choices';
export { FieldSpot } from './FieldSpot';
export { endOfNextYear, FormDatePicker } from './FormDatePicker';
export { FormField } from './FormField';
export { FormPhoneInput, PhoneInput } from './FormPhoneInput';
export { FormPage, FormScreen } from './FormScreen';
export { FormStep } from './FormStep';
export { FormAmountInput, FormTextInput } from './FormTextInput';
export { FormUploadImage } from './FormUploadImage';
export { FieldSpots } from './fieldSpots';
export { useEndForm } from './useEndForm';
export { type Form, type FormFrame, useForm } from './useForm';
export { useStored } from './useStored';
