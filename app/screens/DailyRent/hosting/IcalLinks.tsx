import CalendarPlus from 'lucide-react-native/icons/calendar-plus';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InlineRequestError } from '@/app/components/lists';
import { strings } from '@/app/texts';
import { colors, TarvikButton, TarvikText, TwoToneTable } from '@/ui-kit';
import { AddIcalLinkDrawer } from './AddIcalLinkDrawer';
import { IcalLinkRow } from './IcalLinkRow';
import { useLoadAndAddIcalLinks } from './useLoadAndAddIcalLinks';

export function IcalLinks({ listingId }: { listingId: number }) {
  const links = useLoadAndAddIcalLinks(listingId);
  const [isAdding, setIsAdding] = useState(false);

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
      <InlineRequestError request={links.request} />
      <TwoToneTable firstRowIsWhite>
        {links.icalLinks.map((icalLink) => (
          <IcalLinkRow
            key={icalLink.link}
            listingId={listingId}
            icalLink={icalLink}
            onDeleted={links.refetchIcalLinks}
          />
        ))}
        {!links.icalLinks.length && (
          <TarvikText type="body-3" color={colors.GRAY_05}>
            {strings('no_ical_links_added')}
          </TarvikText>
        )}
      </TwoToneTable>
      <AddIcalLinkDrawer
        visible={isAdding}
        onDismiss={() => setIsAdding(false)}
        onAdd={links.addIcalLink}
        isAdding={links.isAddIcalLoading}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  texts: { flex: 1 },
  add: { width: 46 },
});
