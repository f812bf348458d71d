import ReceiptText from 'lucide-react-native/icons/receipt-text';
import { useState } from 'react';
import { AppLayout } from '@/app/components';
import { EmptyStateNotice, LoadingOrError } from '@/app/components/lists';
import { strings } from '@/app/texts';
import { colors, List } from '@/ui-kit';
import { TransactionRow } from './TransactionRow';
import { useWallet } from './useWallet';
import { WalletHeader } from './WalletHeader';
import { filterTransactions, type TransactionKind, WalletHistoryFilter } from './WalletHistoryFilter';

export function WalletScreen() {
  const { transactions, request, points, isBalanceLoading } = useWallet();
  const [kind, setKind] = useState<TransactionKind>('all');
  return (
    <AppLayout
      backgroundColor={colors.GRAY_01}
      customHeader={<WalletHeader points={points} isLoading={isBalanceLoading} />}
    >
      <List
        data={filterTransactions(transactions, kind)}
        renderItem={({ item }) => <TransactionRow transaction={item} />}
        ListHeaderComponent={
          <WalletHistoryFilter transactions={transactions} kind={kind} onChange={setKind} />
        }
        ListEmptyComponent={
          <LoadingOrError
            request={request}
            empty={<EmptyStateNotice icon={ReceiptText} title={strings('no_result_found')} />}
          />
        }
      />
    </AppLayout>
  );
}
