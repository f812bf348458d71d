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
  useIsFieldLocked,
} from '../base';
import { showDialog, VerticalActionsDialog } from '../dialogs';
import { type FieldProps, StackedField, useErrorAccessibilityProps } from '../fields';
import { getImageHeaders, kitText } from '../handle';
import { Spinner } from '../progress';
import { colors, getBackgroundColor, radius, step, transparentColor } from '../theme';
import { toast } from '../toasts';
import { ImagePickerDrawer } from './ImagePickerDrawer';
import { hasAlbums, pickPdf, pickPictureFile, resizeImageToFit, takePicture } from './pictures';

interface SingleImagePickerProps extends Omit<FieldProps, 'icon'> {
  placeholder?: string;
  /** The picture to show. Pressing the box opens the picker only while `imageUri` is empty. */
  imageUri?: string;
  indeterminateLoading?: boolean;
  onFileChoosen?: (path: string, mime: string) => void;
  /**
   * Called when the app starts to resize a picked picture. The parent can wait for `completion`, which
   * resolves after `onFileChoosen` has run.
   */
  onPreparing?: (completion: Promise<void>) => void;
  onDeletePress?: (imageUri: string) => void;
  imageMaxWidth?: number;
  imageMaxHeight?: number;
  imageChooserText?: string;
  cameraText?: string;
  imageText?: string;
  /** If set, users can also pick a PDF. */
  pdfParams?: { title?: string; description?: string; pdfText?: string };
  centerContainerStyle?: StyleProp<ViewStyle>;
}

// Runs a file picker or the camera. If that fails or the user cancels, the field stays as it was. Only an
// unreadable picture shows a message.
function runPicker(pickFile: () => Promise<void>) {
  pickFile().catch((error) => {
    if (error instanceof UnreadablePicture) toast({ type: 'error', body: kitText('unreadablePicture') });
  });
}

// Returns the file name of a PDF from its URI, or an empty string. If the PDF was picked before this
// component was mounted, only the URI tells its name.
const getPdfName = (uri: string) => /[^/#]+\.pdf$/i.exec(uri)?.[0] ?? '';

// A separate component, because `useErrorAccessibilityProps` reads the error from a context that the
// surrounding field provides.
const Chooser = (props: BaseTarvikPressableProps) => (
  <BaseTarvikPressable {...useErrorAccessibilityProps()} {...props} />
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
  const [pdfName, setPdfName] = useState(() => getPdfName(imageUri));
  const [isGalleryOpen, setIsGalleryOpen] = useState(false);
  const [isChooserOpen, setIsChooserOpen] = useState(false);

  // What the box shows. Updated only when the parent changes `imageUri` or `indeterminateLoading`. If the
  // parent changes neither after the user has picked a PDF, the box stays empty, ready for the next file.
  const [displayed, setDisplayed] = useState({ imageUri, indeterminateLoading, pdfName });
  if (displayed.imageUri !== imageUri || displayed.indeterminateLoading !== indeterminateLoading) {
    // Forget the picked PDF if its upload has failed. The parent then clears `imageUri`, or leaves it empty
    // when the upload ends.
    const isUploadOver = displayed.indeterminateLoading && !indeterminateLoading;
    const isPdfDropped = !imageUri && Boolean(displayed.imageUri || isUploadOver);
    if (isPdfDropped) setPdfName('');
    setDisplayed({ imageUri, indeterminateLoading, pdfName: isPdfDropped ? '' : pdfName });
  }

  // A ref, so that the code that runs after the camera or the file picker closes reads the latest value. The
  // field may have been locked in the meantime.
  const isLocked = useRef(false);
  isLocked.current = useIsFieldLocked();

  const maxSize = { width: imageMaxWidth, height: imageMaxHeight };

  async function acceptPicture(path: string | undefined) {
    if (!path || isLocked.current) return;
    setPdfName('');
    const completion = resizeImageToFit(path, maxSize).then((resizedPath) =>
      onFileChoosen?.(resizedPath, 'image/jpeg'),
    );
    onPreparing?.(completion);
    await completion;
  }

  const openCamera = () => runPicker(async () => acceptPicture(await takePicture(maxSize)));

  function openGallery() {
    if (hasAlbums) setIsGalleryOpen(true);
    else runPicker(async () => acceptPicture(await pickPictureFile()));
  }

  const openDocuments = () =>
    runPicker(async () => {
      const pdf = await pickPdf();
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

  function renderContent() {
    if (indeterminateLoading) return <Spinner size="large" />;
    if (displayed.pdfName) {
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
            {displayed.pdfName}
          </TarvikText>
          {deleteButton}
        </>
      );
    }
    if (imageUri) {
      return (
        <>
          <Image
            source={{ uri: imageUri }}
            // On Android, React Native reads headers from this prop, which its types lack.
            {...{ headers: getImageHeaders() }}
            resizeMode="cover"
            style={styles.preview}
          />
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
        <View style={[boxStyle, styles.content]}>{renderContent()}</View>
      ) : (
        <Chooser
          accessibilityLabel={[field.title, placeholder].filter(Boolean).join(', ')}
          onPress={openChooser}
          rippleColor={transparentColor(colors.PRIMARY, 0.2)}
          containerStyle={boxStyle}
          style={[styles.content, styles.fill]}
        >
          {renderContent()}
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
        onImageSelected={(path) => runPicker(() => acceptPicture(path))}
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
    // If the parent doesn't set the width, `aspectRatio` derives the width from the height. A tall text would
    // then make the box wider than the screen.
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
