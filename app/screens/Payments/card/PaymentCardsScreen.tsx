import CreditCard from 'lucide-react-native/icons/credit-card';
import { AppLayout } from '@/app/components';
import { ListNotice, NotLoaded, toRequestState } from '@/app/components/lists';
import { strings } from '@/app/texts';
import { colors, List, spacing } from '@/ui-kit';
import { EditPaymentCard } from './EditPaymentCard';
import { cardKey, useSavedCards } from './useSavedCards';

export function PaymentCardsScreen() {
  const saved = useSavedCards();
  return (
    <AppLayout headerText={strings('manage_cards')} backgroundColor={colors.GRAY_01}>
      <List
        data={saved.data}
        renderItem={({ item }) => <EditPaymentCard key={cardKey(item)} card={item} refetch={saved.refetch} />}
        keyExtractor={cardKey}
        contentContainerStyle={spacing.pb4}
        ListEmptyComponent={
          <NotLoaded
            request={toRequestState(saved, 'cards_not_loaded')}
            empty={<ListNotice icon={CreditCard} title={strings('no_result_found')} />}
          />
        }
      />
    </AppLayout>
  );
}
