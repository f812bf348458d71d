import Copy from 'lucide-react-native/icons/copy';
import Link from 'lucide-react-native/icons/link';
import MapPin from 'lucide-react-native/icons/map-pin';
import QrCode from 'lucide-react-native/icons/qr-code';
import { StyleSheet, View } from 'react-native';
import { shared } from '@/app/api/listing';
import { logUserAction } from '@/app/core/analytics';
import { copy, noop, share } from '@/app/core/helpers';
import type { ModalParams } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import { openGlobalModal, useCloseModal } from '@/app/state';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, type IconComponent, spacing, TarvikText } from '@/ui-kit';
import { getListingMapLink, getListingShareLink } from './links';

function Row({ label, icon: Icon, onPress }: { label: string; icon: IconComponent; onPress: () => void }) {
  return (
    <BaseTarvikPressable accessibilityRole="button" onPress={onPress} style={styles.row}>
      <Icon width={22} height={22} color={colors.PRIMARY} />
      <TarvikText type="body-1">{label}</TarvikText>
    </BaseTarvikPressable>
  );
}

export function ShareModal({ listing, isOwner }: ModalParams<'share'>) {
  const dispatch = useAppDispatch();
  const close = useCloseModal();

  async function shareLink() {
    logUserAction('share_item', { method: 'share_link' });
    if (!(await share({ title: '', url: getListingShareLink(listing) }))) return;
    shared(listing.id).catch(noop);
    close();
  }

  function copyLink() {
    close();
    logUserAction('share_item', { method: 'copy_link' });
    copy(getListingShareLink(listing));
  }

  function sharePosition() {
    const position = { title: '', url: getListingMapLink(listing) };
    // Shares through WhatsApp, or lets the user choose an app if WhatsApp isn't installed.
    share({ ...position, social: 'whatsapp' }, () => share(position));
    close();
  }

  return (
    <View style={spacing.pb5}>
      <Row
        label={strings('barcode')}
        icon={QrCode}
        onPress={() => dispatch(openGlobalModal({ type: 'share-barcode', params: { listing } }))}
      />
      <Row label={strings('share_link')} icon={Link} onPress={shareLink} />
      <Row label={strings('copy_link')} icon={Copy} onPress={copyLink} />
      {isOwner && <Row label={strings('share_location')} icon={MapPin} onPress={sharePosition} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 14, ...spacing.px5 },
});
