import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/app/components';
import { checkAuth } from '@/app/components/auth';
import { PagedList, usePagedList } from '@/app/components/lists';
import { useOnReturnToScreen } from '@/app/components/useOnReturnToScreen';
import { strings } from '@/app/texts';
import { colors, TarvikButtonsGroup } from '@/ui-kit';
import { getMyContractsDocumentations, type MyAgreement } from '../operations';
import { ContractDocumentationCard } from './ContractDocumentationCard';

function Agreements({ active }: { active: boolean }) {
  const list = usePagedList({
    queryKey: ['getMyContractsDocumentations', active],
    notLoaded: 'agreements_not_loaded',
    fetchPage: (offset?: number) => getMyContractsDocumentations({ active, offset }),
    listKey: 'contracts',
    idKey: 'id',
    nextCursor: ({ total_contracts }, { rows }) => (rows < (total_contracts ?? 0) ? rows : undefined),
  });
  // Reloads the list when the user returns, because an opened agreement may have a new status.
  useOnReturnToScreen(list.refresh);
  const renderRow = useCallback(
    (contract: MyAgreement) => <ContractDocumentationCard contract={contract} />,
    [],
  );
  return <PagedList list={list} renderRow={renderRow} endThreshold={1} contentContainerStyle={styles.list} />;
}

function AllContracts() {
  const [active, setActive] = useState(true);
  return (
    <AppLayout headerText={strings('agent_verification_agreement')} backgroundColor={colors.GRAY_01}>
      <View style={styles.choice}>
        <TarvikButtonsGroup
          items={[
            { label: strings('agent_verification_active'), value: 'active' },
            { label: strings('agent_verification_ended'), value: 'ended' },
          ]}
          value={active ? 'active' : 'ended'}
          onChangeSelection={({ value }) => setActive(value === 'active')}
        />
      </View>
      <Agreements key={String(active)} active={active} />
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  choice: { padding: 16, paddingBottom: 4 },
  list: { gap: 12, padding: 16 },
});

export const AllContractsDocumentationsScreen = checkAuth(AllContracts, 'AllContractsDocumentationsScreen');
