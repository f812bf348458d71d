import CreditCard from 'lucide-react-native/icons/credit-card';
import { AppLayout } from '@/app/components';
import { EmptyStateNotice, LoadingOrError, toRequestState } from '@/app/components/lists';
import { strings } from '@/app/texts';
import { colors, List, spacing } from '@/ui-kit';
import { EditPaymentCard } from './EditPaymentCard';
import { getCardKey, useSavedCards } from './useSavedCards';

export function PaymentCardsScreen() {
  const savedCards = useSavedCards();
  return (
    <AppLayout headerText={strings('manage_cards')} backgroundColor={colors.GRAY_01}>
      <List
        data={savedCards.data}
        renderItem={({ item }) => (
          <EditPaymentCard key={getCardKey(item)} card={item} refetch={savedCards.refetch} />
        )}
        keyExtractor={getCardKey}
        contentContainerStyle={spacing.pb4}
        ListEmptyComponent={
          <LoadingOrError
            request={toRequestState(savedCards, 'cards_not_loaded')}
            empty={<EmptyStateNotice icon={CreditCard} title={strings('no_result_found')} />}
          />
        }
      />
    </AppLayout>
  );
}
