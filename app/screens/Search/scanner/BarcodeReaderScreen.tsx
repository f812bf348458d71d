import { useIsFocused } from '@react-navigation/native';
import { useMutation } from '@tanstack/react-query';
import Images from 'lucide-react-native/icons/images';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getById } from '@/app/api/listing';
import { AppLayout, useQrCodeScanner } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { openImagePicker, requestCameraPermissions } from '@/app/core/permissions';
import { isFinalFailure } from '@/app/core/request';
import { strings } from '@/app/texts';
import { CodeScanner, readCodesFromImage } from '@/platform/scanner';
import {
  BaseTarvikPressable,
  colors,
  getSize,
  Loader,
  rounded,
  TarvikText,
  TarvikToast,
  transparentColor,
} from '@/ui-kit';
import { findListingIdInScannedCode } from './findListingIdInScannedCode';

const CAMERA_START_DELAY = 1000;

export function BarcodeReaderScreen() {
  const isFocused = useIsFocused();
  const { openFromMap } = useAppNavigation();
  const [isCameraOn, setIsCameraOn] = useState(false);
  const [isNotFound, setIsNotFound] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const lookup = useMutation({ mutationKey: ['getById'], mutationFn: getById });

  useEffect(() => {
    requestCameraPermissions();
    return () => clearTimeout(timer.current);
  }, []);

  const checkBarcodes = (text?: string) => {
    if (!text || lookup.isPending) return;
    const id = findListingIdInScannedCode(text);
    setIsNotFound(!id);
    if (!id) return;
    lookup.mutate(id, {
      onError: (error) => setIsNotFound(isFinalFailure(error)),
      onSuccess: (listing) => {
        if (!listing) return setIsNotFound(true);
        // Going back from the listing leads to the map, not to the camera.
        openFromMap(0, 'ListingScreen', { listing });
      },
    });
  };
  const { codeScanner } = useQrCodeScanner({ onReadBarcode: checkBarcodes });

  const readPicture = async () => {
    const { images } = await openImagePicker({ width: 900, height: 900, compressionRatio: 0.9 });
    const [image] = images;
    if (image) checkBarcodes((await readCodesFromImage(image.path))[0]);
  };

  const startCamera = () => {
    timer.current ??= setTimeout(() => setIsCameraOn(true), CAMERA_START_DELAY);
  };

  return (
    <AppLayout headerText={strings('search_by_barcode')}>
      <View style={styles.view} onLayout={startCamera}>
        <CodeScanner active={isCameraOn && isFocused} onCodes={codeScanner} style={StyleSheet.absoluteFill} />
        <View style={styles.frame} pointerEvents="none" />
        {!isCameraOn && <Loader overlay />}
        {lookup.isPending && (
          <View style={styles.lookup}>
            <Loader />
          </View>
        )}
        <View style={styles.bottom}>
          <BaseTarvikPressable
            containerStyle={styles.gallery}
            style={styles.row}
            accessibilityRole="button"
            accessibilityLabel={strings('open_image_containing_barcode')}
            onPress={readPicture}
          >
            <Images size={20} color={colors.WHITE} />
            <TarvikText color={colors.WHITE}>{strings('open_image_containing_barcode')}</TarvikText>
          </BaseTarvikPressable>
          <View style={styles.status}>
            <TarvikToast type="tarvikError" title={strings('error_not_found')} visible={isNotFound} />
          </View>
        </View>
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: colors.BLACK, alignItems: 'center', justifyContent: 'center' },
  frame: {
    width: getSize(280, 280).width,
    aspectRatio: 1,
    marginBottom: 60,
    borderWidth: 4,
    borderColor: colors.WHITE,
    ...rounded.lg,
  },
  lookup: { position: 'absolute', top: 75 },
  bottom: { position: 'absolute', bottom: 30, alignItems: 'center', gap: 16 },
  gallery: { backgroundColor: transparentColor(colors.GRAY_09, 0.6), ...rounded.md },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12 },
  status: { minHeight: 40 },
});
