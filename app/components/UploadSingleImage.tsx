import { useEffect, useRef, useState } from 'react';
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
  /** The style of the box alone, without its title. */
  centerContainerStyle?: StyleProp<ViewStyle>;
  error?: string;
  /** What is stored, until the user chooses something else or deletes it. */
  currentUri?: string;
  /** Whether a failure still matters once the field is no longer shown. */
  isWanted?: () => boolean;
  /** What an earlier showing of the field has begun to send. */
  unfinished?: Promise<unknown>;
  /** The stored file's name, or the empty text once it is deleted. */
  onChange?: (fileName: string) => void;
  /**
   * Gets each upload as it starts: the stored file's name, or nothing when it failed. Of a picture
   * it hears once more before that, when it is chosen.
   */
  onUpload?: (upload: Promise<string | undefined>, path?: string) => void;
}

export function UploadSingleImage({
  label,
  folder,
  pdf,
  error,
  currentUri = '',
  unfinished,
  onChange,
  onUpload,
  isWanted = () => false,
  ...picker
}: UploadSingleImageProps) {
  const [chosen, setChosen] = useState<string>();
  const [isBusy, setIsBusy] = useState(Boolean(unfinished));
  const { upload } = useUploadFile();
  const sending = useRef<Promise<string | undefined>>(undefined);
  const isShown = useRef(false);
  /** Counts what was chosen or deleted: the file before it is of no interest any more. */
  const choices = useRef(0);

  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  useEffect(() => {
    const end = () => setIsBusy(false);
    unfinished?.then(end, end);
  }, [unfinished]);

  async function send(path: string) {
    choices.current += 1;
    const choice = choices.current;
    setChosen(path);
    setIsBusy(true);
    const fileName = await upload({ path, folder }).catch(() => {
      if (choice !== choices.current || !(isShown.current || isWanted())) return;
      toast({ type: 'error', body: strings('error_something_wrong') });
    });
    setIsBusy(false);
    if (fileName) onChange?.(fileName);
    // The former one is still what the form holds.
    else setChosen(chosen);
    return fileName || undefined;
  }

  // A form that is submitted in this moment must not go without the picture.
  function prepare(handedOn: Promise<void>) {
    setIsBusy(true);
    const stored = handedOn.then(
      () => sending.current,
      () => {
        setIsBusy(false);
        return undefined;
      },
    );
    onUpload?.(stored);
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
      onPreparing={prepare}
      onFileChoosen={(path) => {
        sending.current = send(path);
        onUpload?.(sending.current, path);
      }}
      onDeletePress={() => {
        choices.current += 1;
        setChosen('');
        onChange?.('');
      }}
    />
  );
}
