import FileText from 'lucide-react-native/icons/file-text';
import Trash from 'lucide-react-native/icons/trash-2';
import { useRef, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { UnreadablePicture } from '@/platform/images';
import {
  BaseTarvikPressable,
  type BaseTarvikPressableProps,
  ClickableIcon,
  IconTranslatorComponent,
  TarvikText,
  useIsLocked,
} from '../base';
import { showDialog, VerticalActionsDialog } from '../dialogs';
import { type FieldProps, StackedField, useError } from '../fields';
import { kitText } from '../handle';
import { Spinner } from '../progress';
import { colors, getBackgroundColor, radius, step, transparentColor } from '../theme';
import { toast } from '../toasts';
import { ImagePickerDrawer } from './ImagePickerDrawer';
import { choosePdf, choosePictureFile, fitPicture, hasAlbums, takePicture } from './pictures';

interface SingleImagePickerProps extends Omit<FieldProps, 'icon'> {
  placeholder?: string;
  /** While there is one, the box is a preview and opens no chooser. */
  imageUri?: string;
  indeterminateLoading?: boolean;
  onFileChoosen?: (path: string, mime: string) => void;
  /** A chosen picture is made to fit first: ends once the file has been handed on. */
  onPreparing?: (handedOn: Promise<void>) => void;
  onDeletePress?: (imageUri: string) => void;
  imageMaxWidth?: number;
  imageMaxHeight?: number;
  imageChooserText?: string;
  cameraText?: string;
  imageText?: string;
  /** Offers a PDF document too. */
  pdfParams?: { title?: string; description?: string; pdfText?: string };
  centerContainerStyle?: StyleProp<ViewStyle>;
}

// Backing out and a failed camera or chooser alike leave the field as it was.
function tryTo(choose: () => Promise<void>) {
  choose().catch((error) => {
    if (error instanceof UnreadablePicture) toast({ type: 'error', body: kitText('unreadablePicture') });
  });
}

// A document that was chosen at an earlier showing of the field is known by its address.
const pdfNameIn = (address: string) => /[^/#]+\.pdf$/i.exec(address)?.[0] ?? '';

// Inside the field, whose error it names.
const Chooser = ({ field, ...props }: BaseTarvikPressableProps & { field: FieldProps }) => (
  <BaseTarvikPressable {...useError(field)} {...props} />
);

export function SingleImagePicker({
  placeholder = kitText('choosePicture'),
  imageUri = '',
  indeterminateLoading = false,
  onFileChoosen,
  onPreparing,
  onDeletePress,
  imageMaxWidth = 1600,
  imageMaxHeight = 1600,
  imageChooserText = 'يمكنك اضافة صور من الكاميرا او الملفات',
  cameraText = 'إلتقاط صورة',
  imageText = 'اختيار من الملفات',
  pdfParams,
  centerContainerStyle,
  ...field
}: SingleImagePickerProps) {
  const [pdfName, setPdfName] = useState(() => pdfNameIn(imageUri));
  const [isGalleryOpen, setIsGalleryOpen] = useState(false);
  const [isChooserOpen, setIsChooserOpen] = useState(false);

  // A chosen document shows only once the owner takes it: one that keeps no
  // file, such as a tile for adding more, goes on showing its placeholder.
  const [shown, setShown] = useState({ imageUri, indeterminateLoading, pdfName });
  if (shown.imageUri !== imageUri || shown.indeterminateLoading !== indeterminateLoading) {
    // An owner that takes its file away again, after a refused upload, gave up the document. So did
    // one that has none once the upload is over: its own tile shows it, or nobody does.
    const hasEnded = shown.indeterminateLoading && !indeterminateLoading;
    const isGivenUp = !imageUri && Boolean(shown.imageUri || hasEnded);
    if (isGivenUp) setPdfName('');
    setShown({ imageUri, indeterminateLoading, pdfName: isGivenUp ? '' : pdfName });
  }

  // The camera or chooser may have been open before.
  const isLocked = useRef(false);
  isLocked.current = useIsLocked();

  const box = { width: imageMaxWidth, height: imageMaxHeight };

  async function takeOver(path: string | undefined) {
    if (!path || isLocked.current) return;
    setPdfName('');
    const handedOn = fitPicture(path, box).then((fitted) => onFileChoosen?.(fitted, 'image/jpeg'));
    onPreparing?.(handedOn);
    await handedOn;
  }

  const openCamera = () => tryTo(async () => takeOver(await takePicture(box)));

  function openGallery() {
    if (hasAlbums) setIsGalleryOpen(true);
    else tryTo(async () => takeOver(await choosePictureFile()));
  }

  const openDocuments = () =>
    tryTo(async () => {
      const pdf = await choosePdf();
      if (!pdf || isLocked.current) return;
      setPdfName(pdf.name);
      onFileChoosen?.(pdf.path, 'application/pdf');
    });

  function openChooser() {
    if (pdfParams) {
      setIsChooserOpen(true);
      return;
    }
    showDialog({
      title: '',
      message: imageChooserText,
      cancelable: true,
      buttons: {
        positive: { text: cameraText, onPress: openCamera },
        neutral: { text: imageText, onPress: openGallery },
      },
    });
  }

  const deleteButton = (
    <View style={styles.delete}>
      <ClickableIcon
        icon={Trash}
        size={32}
        iconSize={20}
        color={colors.RED}
        accessibilityLabel={kitText('delete')}
        onPress={() => {
          setPdfName('');
          onDeletePress?.(imageUri);
        }}
      />
    </View>
  );

  function drawContent() {
    if (indeterminateLoading) return <Spinner size="large" />;
    if (shown.pdfName) {
      return (
        <>
          <IconTranslatorComponent icon={FileText} size={32} color={colors.PRIMARY} />
          <TarvikText
            type="button"
            fontWeight="light"
            color={colors.GRAY_03}
            numberOfLines={1}
            adjustsFontSizeToFit={false}
            customStyle={styles.fileName}
          >
            {shown.pdfName}
          </TarvikText>
          {deleteButton}
        </>
      );
    }
    if (imageUri) {
      return (
        <>
          <Image source={{ uri: imageUri }} resizeMode="cover" style={styles.preview} />
          {deleteButton}
        </>
      );
    }
    return (
      <TarvikText
        type="button"
        fontWeight="light"
        textAlign="center"
        color={colors.GRAY_03}
        customStyle={styles.placeholder}
      >
        {placeholder}
      </TarvikText>
    );
  }

  const boxStyle = [styles.box, getBackgroundColor(field.background), centerContainerStyle];
  return (
    <StackedField {...field}>
      {imageUri ? (
        <View style={[boxStyle, styles.content]}>{drawContent()}</View>
      ) : (
        <Chooser
          field={field}
          accessibilityLabel={[field.title, placeholder].filter(Boolean).join(', ')}
          onPress={openChooser}
          rippleColor={transparentColor(colors.PRIMARY, 0.2)}
          containerStyle={boxStyle}
          style={[styles.content, styles.fill]}
        >
          {drawContent()}
        </Chooser>
      )}
      <VerticalActionsDialog
        visible={isChooserOpen}
        dismissable
        onDismiss={() => setIsChooserOpen(false)}
        title={pdfParams?.title ?? ''}
        description={pdfParams?.description ?? ''}
        actions={[
          { label: imageText, action: openGallery },
          { label: cameraText, action: openCamera },
          { label: pdfParams?.pdfText ?? 'PDF', action: openDocuments },
        ]}
      />
      <ImagePickerDrawer
        title={field.title}
        visible={isGalleryOpen}
        onImageSelected={(path) => tryTo(() => takeOver(path))}
        onDismiss={() => setIsGalleryOpen(false)}
      />
    </StackedField>
  );
}

const styles = StyleSheet.create({
  box: {
    aspectRatio: 3,
    borderColor: colors.GRAY_02,
    borderRadius: radius.sm,
    borderStyle: 'dashed',
    borderWidth: 1.5,
    // `aspectRatio` derives the width from the height: a tall text would make the box wider than its parent.
    maxWidth: '100%',
    overflow: 'hidden',
  },
  content: { alignItems: 'center', justifyContent: 'center' },
  fill: { flex: 1 },
  preview: { ...StyleSheet.absoluteFill, borderRadius: radius.sm },
  fileName: { marginTop: step(3), maxWidth: '100%', paddingHorizontal: step(2) },
  placeholder: { paddingHorizontal: step(2) },
  delete: { backgroundColor: colors.WHITE, borderRadius: 16, end: 12, position: 'absolute', top: 12 },
});
