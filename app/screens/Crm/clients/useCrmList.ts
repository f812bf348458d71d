import { useState } from 'react';
import { type CRMClient, type CRMPriorities, getClientByPhone, getClients } from '@/app/api/crm';
import { type PagedRows, toRequestState, usePagedList } from '@/app/components/lists';
import { isValidPhone } from '@/app/domain';
import { useSignedInQuery } from '@/app/state';

const PAGE_SIZE = 50;

// Remove unused lists from the cache immediately. Otherwise the user could see outdated data of their clients
// on the next visit.
const gcTime = 0;

/** Loads the clients that match the filters, or the client with the searched phone number. */
export function useCrmList() {
  const [isSearching, setIsSearching] = useState(false);
  const [phone, setPhone] = useState('');
  const [archived, setArchived] = useState(false);
  const [priority, setPriority] = useState<CRMPriorities>();
  const [source, setSource] = useState<string>();
  const [listingCategory, setListingCategory] = useState(0);

  const listing_category = listingCategory || undefined;
  const clients = usePagedList({
    queryKey: ['crmClients', listing_category, priority, source, archived],
    notLoaded: 'clients_not_loaded',
    fetchPage: (offset?: number) => getClients({ offset, archived, listing_category, priority, source }),
    listKey: 'clients',
    idKey: 'client_id',
    nextCursor: (lastPage, { rows }) => (Number(lastPage.clients?.length) >= PAGE_SIZE ? rows : undefined),
    gcTime,
  });

  const lookup = useSignedInQuery({
    queryKey: ['crmClients', phone],
    queryFn: () => getClientByPhone(phone),
    enabled: isValidPhone(phone),
    gcTime,
  });
  const searchResult: PagedRows<CRMClient> = {
    ...clients,
    rows: lookup.data ? [lookup.data] : [],
    loadMore: () => {},
    request: toRequestState(lookup, 'clients_not_loaded'),
  };

  return {
    list: phone ? searchResult : clients,
    isSearching,
    setIsSearching,
    phone,
    setPhone,
    archived,
    setArchived: (isArchived: boolean) => {
      setArchived(isArchived);
      setPhone('');
    },
    priority,
    setPriority,
    source,
    setSource,
    listingCategory,
    setListingCategory,
    /** Reloads all clients after the given client was archived or deleted. */
    refetch: ({ client_id }: CRMClient) => {
      if (lookup.data?.client_id === client_id) setPhone('');
      clients.refresh();
    },
    resetSearch: () => {
      setPhone('');
      setIsSearching(false);
      setArchived(false);
      clients.refresh();
    },
  };
}

export type CrmList = ReturnType<typeof useCrmList>;
