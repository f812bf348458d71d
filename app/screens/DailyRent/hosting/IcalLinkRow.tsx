import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import { useSubmit } from '@/app/components';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, Loader, showDialog, TarvikText } from '@/ui-kit';
import { deleteIcalLink } from '../operations';
import type { IcalLink } from './useLoadAndAddIcalLinks';

const MAX_SHOWN_LENGTH = 60;

interface IcalLinkRowProps {
  listingId: number;
  icalLink: IcalLink;
  onDeleted: () => Promise<unknown>;
}

export function IcalLinkRow({ listingId, icalLink: { link, platform }, onDeleted }: IcalLinkRowProps) {
  const deletion = useSubmit(['deleteIcalLink', listingId, link], async () => {
    await deleteIcalLink({ listing_id: listingId, link });
    await onDeleted();
  });

  const confirmDeletion = () =>
    showDialog({
      title: strings('delete'),
      message: strings('delete_ical_link'),
      buttons: {
        neutral: { text: strings('cancel') },
        negative: { text: strings('delete'), onPress: deletion.submit },
      },
    });

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <TarvikText type="body-3" fontWeight="medium">
          {platform}
        </TarvikText>
        <TarvikText
          type="caption-1"
          color={colors.GRAY_05}
        >{`${link.slice(0, MAX_SHOWN_LENGTH)}...`}</TarvikText>
      </View>
      {deletion.isPending ? (
        <Loader width={24} height={24} />
      ) : (
        <ClickableIcon
          icon={Trash}
          size={22}
          color={colors.RED}
          accessibilityLabel={`${strings('delete')}, ${platform}`}
          onPress={confirmDeletion}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  texts: { flex: 1 },
});
