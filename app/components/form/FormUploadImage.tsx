import type { ComponentProps } from 'react';
import type { FieldPathValue, FieldValues } from 'react-hook-form';
import { UploadSingleImage } from '../UploadSingleImage';
import { type FieldProps, FormField, type NameOf } from './FormField';

type UploadProps = Omit<
  ComponentProps<typeof UploadSingleImage>,
  'onChange' | 'onUpload' | 'isWanted' | 'error' | 'containerStyle'
>;

/** A picture or document that is sent at once. The field holds the stored file's name. */
export function FormUploadImage<Values extends FieldValues, Name extends NameOf<Values, string>>({
  form,
  name,
  check,
  hidden,
  containerStyle,
  ...props
}: FieldProps<Values, Name> & UploadProps) {
  return (
    <FormField {...{ form, name, check, hidden, containerStyle }}>
      {({ value, change, errorMessage }) => (
        <UploadSingleImage
          currentUri={value ? form.uploads.pathOf(name) : undefined}
          unfinished={form.uploads.runningOf(name)}
          {...props}
          isWanted={() => form.uploads.isWanted}
          onUpload={(upload, path) => form.uploads.add(name, upload, path)}
          // A new file comes by way of the uploads.
          onChange={(file) => file || change('' as FieldPathValue<Values, Name>)}
          error={errorMessage}
        />
      )}
    </FormField>
  );
}
