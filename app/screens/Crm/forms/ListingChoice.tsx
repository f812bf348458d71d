import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ElasticListing } from '@/app/domain';
import { MyListings } from '@/app/screens/MyListings';
import { strings } from '@/app/texts';
import { BottomDrawer, Dimensions, PlainPressable, TarvikTextInput } from '@/ui-kit';

interface ListingChoiceProps {
  listingId?: number;
  errorMessage?: string;
  onChoose: (listing: ElasticListing) => void;
}

/** The number of one of the user's own listings, which is chosen in a sheet. */
export function ListingChoice({ listingId, errorMessage, onChoose }: ListingChoiceProps) {
  const [isOpen, setIsOpen] = useState(false);
  const title = strings('crm_client_tarvik_listing_number');
  const chosen = listingId ? String(listingId) : '';
  return (
    <View>
      <TarvikTextInput
        title={title}
        placeholder={strings('enter_here')}
        value={chosen}
        editable={false}
        background="white"
        errorMessage={errorMessage}
      />
      <PlainPressable
        accessibilityRole="button"
        accessibilityLabel={[title, chosen || strings('choose')].join(', ')}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(true)}
        style={StyleSheet.absoluteFill}
      />
      {/* Stays open after a choice, which its title shows. */}
      <BottomDrawer
        visible={isOpen}
        onDismiss={() => setIsOpen(false)}
        title={chosen ? `${title}: ${chosen}` : title}
        scrollViewProps={{ scrollEnabled: false }}
      >
        <View style={styles.listings}>
          <MyListings onListingPress={onChoose} />
        </View>
      </BottomDrawer>
    </View>
  );
}

const styles = StyleSheet.create({ listings: { height: Dimensions.deviceHeight * 0.7 } });
