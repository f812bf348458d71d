import { StyleSheet, View } from 'react-native';
import { TarvikImage } from '@/app/components';
import { logUserAction } from '@/app/core/analytics';
import { copy, share } from '@/app/core/helpers';
import type { ModalParams } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { getSize, spacing, TarvikButton } from '@/ui-kit';
import { getListingQrCodeUrl } from './links';

export function BarCodeModal({ listing }: ModalParams<'share-barcode'>) {
  const url = getListingQrCodeUrl(listing);

  function shareCode() {
    logUserAction('share_item', { method: 'share_qr' });
    share({ title: '', url });
  }
  function copyUrl() {
    logUserAction('share_item', { method: 'copy_qr' });
    copy(url);
  }

  return (
    <View style={styles.column}>
      <TarvikImage source={{ uri: url }} style={getSize(150, 150)} accessibilityLabel={strings('barcode')} />
      <View style={styles.buttons}>
        <TarvikButton
          type="outline"
          title={strings('share')}
          onPress={shareCode}
          containerStyle={styles.button}
        />
        <TarvikButton
          type="outline"
          title={strings('copy')}
          onPress={copyUrl}
          containerStyle={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 24, ...spacing.p5 },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
