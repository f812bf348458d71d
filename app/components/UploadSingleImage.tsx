import { useEffect, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ChosenFile } from '@/app/core/upload';
import { strings } from '@/app/texts';
import { SingleImagePicker, toast } from '@/ui-kit';
import { useUploadFormFile } from './useUploadFormFile';

interface UploadSingleImageProps {
  label?: string;
  folder: ChosenFile['folder'];
  /** Also accepts PDF documents. */
  pdf?: boolean;
  placeholder?: string;
  background?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Style of the upload box, without the title. */
  centerContainerStyle?: StyleProp<ViewStyle>;
  error?: string;
  /** URL of the saved file. Shown until the user chooses another file or deletes this one. */
  currentUri?: string;
  /** Returns false after the user has left the form. No error is shown then if the upload fails. */
  isFormOpen?: () => boolean;
  /**
   * An upload that started before the field was unmounted. The field shows a loader until the upload ends.
   */
  pendingUpload?: Promise<unknown>;
  /** Called with the server's file name after an upload, or with an empty string after deletion. */
  onChange?: (fileName: string) => void;
  /**
   * Called when an upload starts. The promise resolves to the server's file name, or to undefined if the
   * upload fails. For a picture, called twice: when resizing starts (without `path`), and when the upload
   * starts.
   */
  onUpload?: (upload: Promise<string | undefined>, path?: string) => void;
}

export function UploadSingleImage({
  label,
  folder,
  pdf,
  error,
  currentUri = '',
  pendingUpload,
  onChange,
  onUpload,
  isFormOpen = () => true,
  ...picker
}: UploadSingleImageProps) {
  const [chosen, setChosen] = useState<string>();
  const [isBusy, setIsBusy] = useState(Boolean(pendingUpload));
  const { upload } = useUploadFormFile(isFormOpen);
  const currentUpload = useRef<Promise<string | undefined>>(undefined);
  /** The file that the user has chosen last. If the upload of another file fails, no error is shown. */
  const wantedPath = useRef('');

  useEffect(() => {
    const end = () => setIsBusy(false);
    pendingUpload?.then(end, end);
  }, [pendingUpload]);

  async function send(path: string) {
    wantedPath.current = path;
    setChosen(path);
    setIsBusy(true);
    const fileName = await upload({ path, folder }).catch(() => {
      if (wantedPath.current !== path || !isFormOpen()) return;
      toast({ type: 'error', body: strings('error_something_wrong') });
    });
    setIsBusy(false);
    if (fileName) onChange?.(fileName);
    // After a failure, show the previous file again, because the form still contains that file.
    else setChosen(chosen);
    return fileName || undefined;
  }

  // Calls `onUpload` before the picture has been resized, so that the form can wait for the upload. Otherwise
  // the user could submit the form without the picture.
  function reportPreparedPicture(fileChosen: Promise<void>) {
    setIsBusy(true);
    const uploaded = fileChosen.then(
      () => currentUpload.current,
      () => {
        setIsBusy(false);
        return undefined;
      },
    );
    onUpload?.(uploaded);
  }

  return (
    <SingleImagePicker
      {...picker}
      title={label}
      errorMessage={error}
      imageUri={chosen ?? currentUri}
      indeterminateLoading={isBusy}
      imageChooserText={strings('add_image_from_files')}
      cameraText={strings('add_image_from_camera')}
      imageText={strings('add_image_from_files')}
      pdfParams={pdf ? { title: label, description: strings('choose_pdf_or_image') } : undefined}
      onPreparing={reportPreparedPicture}
      onFileChoosen={(path) => {
        currentUpload.current = send(path);
        onUpload?.(currentUpload.current, path);
      }}
      onDeletePress={() => {
        wantedPath.current = '';
        setChosen('');
        onChange?.('');
      }}
    />
  );
}
