import type { ComponentProps } from 'react';
import type { FieldPathValue, FieldValues } from 'react-hook-form';
import { UploadSingleImage } from '../UploadSingleImage';
import { type FieldNameFor, type FieldProps, FormField } from './FormField';

type UploadProps = Omit<
  ComponentProps<typeof UploadSingleImage>,
  'onChange' | 'onUpload' | 'isFormOpen' | 'error' | 'containerStyle'
>;

/** Upload field of a form. Uploads the chosen file immediately. The value is the server's file name. */
export function FormUploadImage<Values extends FieldValues, Name extends FieldNameFor<Values, string>>({
  form,
  name,
  check,
  hidden,
  containerStyle,
  ...props
}: FieldProps<Values, Name> & UploadProps) {
  return (
    <FormField {...{ form, name, check, hidden, containerStyle }}>
      {({ value, setFieldValue, errorMessage }) => (
        <UploadSingleImage
          currentUri={value ? form.uploads.getLocalPath(name) : undefined}
          pendingUpload={form.uploads.getPendingUpload(name)}
          {...props}
          isFormOpen={() => form.uploads.isFormOpen}
          onUpload={(upload, path) => form.uploads.add(name, upload, path)}
          // Handles only the deletion of a file. `form.uploads` sets the name of a new file.
          onChange={(file) => file || setFieldValue('' as FieldPathValue<Values, Name>)}
          error={errorMessage}
        />
      )}
    </FormField>
  );
}
