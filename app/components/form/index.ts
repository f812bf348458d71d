export {
  createRequiredCheck,
  getDeedNumberError,
  getEmailError,
  getMobileNumberError,
  getNationalIdError,
  required,
} from './checks';
export {
  FormButtonsGroup,
  FormCheckbox,
  FormDropdown,
  FormNumberInput,
  FormRadioList,
  FormSwitch,
} from './choices';
export { FieldAnchor } from './FieldAnchor';
export { endOfNextYear, FormDatePicker } from './FormDatePicker';
export { FormField } from './FormField';
export { FormPhoneInput, PhoneInput } from './FormPhoneInput';
export { FormPage, FormScreen } from './FormScreen';
export { FormStep } from './FormStep';
export { FormAmountInput, FormTextInput } from './FormTextInput';
export { FormUploadImage } from './FormUploadImage';
export { FieldRegistry } from './fieldRegistry';
export { useFetchSavedFormValues } from './useFetchSavedFormValues';
export { type Form, type FormFrame, useForm } from './useForm';
export { useShowSuccessAndLeaveForm } from './useShowSuccessAndLeaveForm';
