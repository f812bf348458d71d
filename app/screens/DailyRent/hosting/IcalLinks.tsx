import CalendarPlus from 'lucide-react-native/icons/calendar-plus';
import Trash from 'lucide-react-native/icons/trash-2';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FailedRequest } from '@/app/components/lists';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, Loader, TarvikButton, TarvikText, TwoToneTable } from '@/ui-kit';
import { AddIcalLinkDrawer } from './AddIcalLinkDrawer';
import { useIcalLinks } from './useIcalLinks';

const SHOWN = 60;

export function IcalLinks({ listingId }: { listingId: number }) {
  const links = useIcalLinks(listingId);
  const [isAdding, setIsAdding] = useState(false);
  const close = () => setIsAdding(false);

  return (
    <View>
      <View style={styles.heading}>
        <View style={styles.texts}>
          <TarvikText fontWeight="medium">{strings('ical_calendar_sync')}</TarvikText>
          <TarvikText type="body-3" color={colors.GRAY_05}>
            {strings('calendar_sync_description')}
          </TarvikText>
        </View>
        <TarvikButton
          color="assistant"
          icon={CalendarPlus}
          iconSize={22}
          accessibilityLabel={strings('add_ical_link')}
          onPress={() => setIsAdding(true)}
          containerStyle={styles.add}
        />
      </View>
      <FailedRequest request={links.request} />
      <TwoToneTable firstRowIsWhite>
        {links.icalLinks.map(({ link, platform }) => (
          <View key={link} style={styles.link}>
            <View style={styles.texts}>
              <TarvikText type="body-3" fontWeight="medium">
                {platform}
              </TarvikText>
              <TarvikText type="caption-1" color={colors.GRAY_05}>{`${link.slice(0, SHOWN)}...`}</TarvikText>
            </View>
            {links.isDeleteIcalLoading ? (
              <Loader width={24} height={24} />
            ) : (
              <ClickableIcon
                icon={Trash}
                size={22}
                color={colors.RED}
                accessibilityLabel={`${strings('delete')}, ${platform}`}
                onPress={() => links.onDeleteIcalLink(link)}
              />
            )}
          </View>
        ))}
        {!links.icalLinks.length && (
          <TarvikText type="body-3" color={colors.GRAY_05}>
            {strings('no_ical_links_added')}
          </TarvikText>
        )}
      </TwoToneTable>
      <AddIcalLinkDrawer
        visible={isAdding}
        onDismiss={close}
        onAdd={(link) => links.addIcalLink(link, close)}
        isAdding={links.isAddIcalLoading}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  texts: { flex: 1 },
  add: { width: 46 },
  link: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
});
