import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useUploadFile } from '@/app/core/upload';
import { strings } from '@/app/texts';
import { SingleImagePicker, toast } from '@/ui-kit';

type UploadFolder = Parameters<ReturnType<typeof useUploadFile>['upload']>[0]['folder'];

interface UploadSingleImageProps {
  label?: string;
  folder: UploadFolder;
  /** Offers a PDF document too. */
  pdf?: boolean;
  placeholder?: string;
  background?: string;
  containerStyle?: StyleProp<ViewStyle>;
  error?: string;
  /** Shown at first; later changes are not followed. */
  currentUri?: string;
  /** The stored file's name, or the empty text once it is deleted. */
  onChange?: (fileName: string) => void;
  /** Gets each upload as it starts: the stored file's name, or nothing when it failed. */
  onUpload?: (upload: Promise<string | undefined>, path: string) => void;
}

export function UploadSingleImage({
  label,
  folder,
  pdf,
  error,
  currentUri = '',
  onChange,
  onUpload,
  ...picker
}: UploadSingleImageProps) {
  const [imageUri, setImageUri] = useState(currentUri);
  const [isBusy, setIsBusy] = useState(false);
  const { upload } = useUploadFile();

  async function send(path: string) {
    setImageUri(path);
    setIsBusy(true);
    const fileName = await upload({ path, folder }).catch(() => {
      toast({ type: 'error', body: strings('error_something_wrong') });
    });
    setIsBusy(false);
    if (fileName) onChange?.(fileName);
    else setImageUri('');
    return fileName || undefined;
  }

  return (
    <SingleImagePicker
      {...picker}
      title={label}
      errorMessage={error}
      imageUri={imageUri}
      indeterminateLoading={isBusy}
      imageChooserText={strings('add_image_from_files')}
      cameraText={strings('add_image_from_camera')}
      imageText={strings('add_image_from_files')}
      pdfParams={pdf ? { title: label, description: strings('choose_pdf_or_image') } : undefined}
      onFileChoosen={(path) => {
        const sending = send(path);
        onUpload?.(sending, path);
      }}
      onDeletePress={() => {
        setImageUri('');
        onChange?.('');
      }}
    />
  );
}
