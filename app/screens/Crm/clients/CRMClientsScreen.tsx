import Users from 'lucide-react-native/icons/users';
import { useCallback, useRef } from 'react';
import { View } from 'react-native';
import type { CRMClient } from '@/app/api/crm';
import { AppLayout } from '@/app/components';
import { checkAuth } from '@/app/components/auth';
import { ListNotice, PagedList } from '@/app/components/lists';
import { useHardwareBackHandler, useIsCurrentScreen } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors } from '@/ui-kit';
import { ClientFilters } from './ClientFilters';
import { ClientItem } from './ClientItem';
import { ClientsHeader } from './ClientsHeader';
import { useCrmList } from './useCrmList';

export const CRMClientsScreen = checkAuth(function CRMClientsScreen() {
  const crm = useCrmList();
  const isCurrentScreen = useIsCurrentScreen();
  // The back key ends the search first, as the header's arrow does.
  useHardwareBackHandler(() => {
    const isMeant = crm.isSearching && isCurrentScreen();
    if (isMeant) crm.resetSearch();
    return isMeant;
  });
  const refetch = useRef(crm.refetch);
  refetch.current = crm.refetch;
  const drawClient = useCallback(
    // By its key a row that the list uses again begins closed.
    (client: CRMClient) => (
      <ClientItem key={client.client_id} client={client} onDelete={() => refetch.current(client)} />
    ),
    [],
  );

  return (
    <AppLayout customHeader={<ClientsHeader crm={crm} />}>
      <View style={{ backgroundColor: colors.GRAY_01 }}>
        <ClientFilters crm={crm} />
      </View>
      <PagedList
        list={crm.list}
        renderRow={drawClient}
        endThreshold={1}
        empty={<ListNotice icon={Users} title={strings('no_tasks_msg')} />}
      />
    </AppLayout>
  );
});
