import Users from 'lucide-react-native/icons/users';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CRMClient } from '@/app/api/crm';
import { AppLayout } from '@/app/components';
import { checkAuth } from '@/app/components/auth';
import { EmptyStateNotice, PagedList } from '@/app/components/lists';
import { useGetIsCurrentScreen, useHardwareBackHandler } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, KeyboardAvoidingArea } from '@/ui-kit';
import { ClientFilters } from './ClientFilters';
import { ClientItem } from './ClientItem';
import { ClientsHeader } from './ClientsHeader';
import { useCrmList } from './useCrmList';

export const CRMClientsScreen = checkAuth(function CRMClientsScreen() {
  const crm = useCrmList();
  const isCurrentScreen = useGetIsCurrentScreen();
  // The hardware back button closes the search first, like the arrow in the header.
  useHardwareBackHandler(() => {
    const closesSearch = crm.isSearching && isCurrentScreen();
    if (closesSearch) crm.resetSearch();
    return closesSearch;
  });
  const refetch = useRef(crm.refetch);
  refetch.current = crm.refetch;
  const renderClient = useCallback(
    // The key resets the row when the list recycles it:
    // otherwise a swiped row would stay open for another client.
    (client: CRMClient) => (
      <ClientItem key={client.client_id} client={client} onDelete={() => refetch.current(client)} />
    ),
    [],
  );

  return (
    <AppLayout customHeader={<ClientsHeader crm={crm} />}>
      <KeyboardAvoidingArea style={styles.page}>
        <View style={{ backgroundColor: colors.GRAY_01 }}>
          <ClientFilters crm={crm} />
        </View>
        <PagedList
          list={crm.list}
          renderRow={renderClient}
          endThreshold={1}
          empty={<EmptyStateNotice icon={Users} title={strings('no_tasks_msg')} />}
        />
      </KeyboardAvoidingArea>
    </AppLayout>
  );
});

const styles = StyleSheet.create({ page: { flex: 1 } });
