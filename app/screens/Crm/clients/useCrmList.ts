import { useState } from 'react';
import { type CRMClient, type CRMPriorities, getClientByPhone, getClients } from '@/app/api/crm';
import { type PagedRows, toRequestState, usePagedList } from '@/app/components/lists';
import { isValidPhone } from '@/app/domain';
import { useOwnQuery } from '@/app/state';

const PAGE = 50;

// What an earlier visit has loaded may be out of date, and shows nowhere.
const gcTime = 0;

/** The clients of the chosen filters, or the one who has the number that is being searched. */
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
    nextCursor: (last, { rows }) => (Number(last.clients?.length) >= PAGE ? rows : undefined),
    gcTime,
  });

  const lookup = useOwnQuery({
    queryKey: ['crmClients', phone],
    queryFn: () => getClientByPhone(phone),
    enabled: isValidPhone(phone),
    gcTime,
  });
  const found: PagedRows<CRMClient> = {
    ...clients,
    rows: lookup.data ? [lookup.data] : [],
    loadMore: () => {},
    request: toRequestState(lookup, 'clients_not_loaded'),
  };

  return {
    list: phone ? found : clients,
    isSearching,
    setIsSearching,
    phone,
    setPhone,
    archived,
    setArchived: (next: boolean) => {
      setArchived(next);
      setPhone('');
    },
    priority,
    setPriority,
    source,
    setSource,
    listingCategory,
    setListingCategory,
    /** All clients again, when this one has been changed. */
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
