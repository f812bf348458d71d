import ReceiptText from 'lucide-react-native/icons/receipt-text';
import { useState } from 'react';
import { AppLayout } from '@/app/components';
import { ListNotice, NotLoaded } from '@/app/components/lists';
import { strings } from '@/app/texts';
import { colors, List } from '@/ui-kit';
import { HistoryFilter, type Kind, movementsOf } from './HistoryFilter';
import { MovementRow } from './MovementRow';
import { useDescriptions } from './useDescriptions';
import { useWallet } from './useWallet';
import { WalletHeader } from './WalletHeader';

export function WalletScreen() {
  const { movements, request, points, isBalanceLoading } = useWallet();
  const descriptions = useDescriptions();
  const [kind, setKind] = useState<Kind>('all');
  return (
    <AppLayout
      backgroundColor={colors.GRAY_01}
      customHeader={<WalletHeader points={points} isLoading={isBalanceLoading} />}
    >
      <List
        data={movementsOf(movements, kind)}
        extraData={descriptions.known}
        renderItem={({ item }) => <MovementRow movement={item} descriptions={descriptions} />}
        keyExtractor={({ points_transaction_id, creation_date }) =>
          `${points_transaction_id}-${creation_date}`
        }
        ListHeaderComponent={<HistoryFilter movements={movements} kind={kind} onChange={setKind} />}
        ListEmptyComponent={
          <NotLoaded
            request={request}
            empty={<ListNotice icon={ReceiptText} title={strings('no_result_found')} />}
          />
        }
      />
    </AppLayout>
  );
}
