/*
 * Shows a camera preview in a bottom drawer and passes the text of a scanned QR code to its
 * caller. `useQrCodeScanner` turns the scanner's events into calls of `onRead`. The sheet doesn't
 * close itself after a scan: the caller controls `visible` and has to reset it.
 */
import { StyleSheet, View } from 'react-native';
import { useQrCodeScanner } from '@/app/components';
import { strings } from '@/app/texts';
import { CodeScanner } from '@/platform/scanner';
import { useAppWindowSize } from '@/platform/window';
import { BottomDrawer, colors, getSize, Loader, rounded } from '@/ui-kit';

interface ScannerSheetProps {
  visible: boolean;
  onDismiss: () => void;
  onRead: (text: string) => void;
}

export function ScannerSheet({ visible, onDismiss, onRead }: ScannerSheetProps) {
  // The sheet gets the full window height, and the preview fills what the drawer leaves of it.
  const { height } = useAppWindowSize();
  const { codeScanner } = useQrCodeScanner({ onReadBarcode: onRead });
  return (
    <BottomDrawer
      visible={visible}
      onDismiss={onDismiss}
      title={strings('barcode_scanning')}
      sheetContainerStyle={{ height }}
      scrollViewProps={{ scrollEnabled: false, style: styles.content }}
    >
      <View style={styles.camera}>
        {/* The loader is behind the camera preview, so it is visible only until the preview starts. */}
        <Loader overlay color={colors.WHITE} />
        <CodeScanner active onCodes={codeScanner} style={StyleSheet.absoluteFill} />
        <View style={styles.frame} />
      </View>
    </BottomDrawer>
  );
}

/**
 * The preview is positioned absolutely and adds no height, so `camera` gets its height from `flex:
 * 1` inside the growing content. The frame is drawn over the preview and lets touches through.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  camera: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.BLACK },
  frame: {
    ...getSize(280, 280),
    ...rounded.lg,
    borderWidth: 4,
    borderColor: colors.WHITE,
    pointerEvents: 'none',
  },
});
