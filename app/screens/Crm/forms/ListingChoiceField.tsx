import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ElasticListing } from '@/app/domain';
import { MyListings } from '@/app/screens/MyListings';
import { strings } from '@/app/texts';
import { useAppWindowSize } from '@/platform/window';
import { BottomDrawer, PlainPressable, TarvikTextInput } from '@/ui-kit';

interface ListingChoiceProps {
  listingId?: number;
  errorMessage?: string;
  onChoose: (listing: ElasticListing) => void;
}

/** Shows the id of the chosen listing, and lets the user choose one of their listings in a bottom sheet. */
export function ListingChoiceField({ listingId, errorMessage, onChoose }: ListingChoiceProps) {
  const [isOpen, setIsOpen] = useState(false);
  const { height } = useAppWindowSize();
  const title = strings('crm_client_tarvik_listing_number');
  const chosenId = listingId ? String(listingId) : '';
  return (
    <View>
      <TarvikTextInput
        title={title}
        placeholder={strings('enter_here')}
        value={chosenId}
        editable={false}
        background="white"
        errorMessage={errorMessage}
      />
      <PlainPressable
        accessibilityRole="button"
        accessibilityLabel={[title, chosenId || strings('choose')].join(', ')}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(true)}
        style={StyleSheet.absoluteFill}
      />
      {/* The bottom sheet stays open after a choice: its title shows the chosen listing. */}
      <BottomDrawer
        visible={isOpen}
        onDismiss={() => setIsOpen(false)}
        title={chosenId ? `${title}: ${chosenId}` : title}
        scrollViewProps={{ scrollEnabled: false }}
      >
        <View style={{ height: 0.7 * height }}>
          <MyListings onListingPress={onChoose} />
        </View>
      </BottomDrawer>
    </View>
  );
}
