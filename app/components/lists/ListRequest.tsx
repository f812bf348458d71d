import type { UseQueryResult } from '@tanstack/react-query';
import CloudOff from 'lucide-react-native/icons/cloud-off';
import WifiOff from 'lucide-react-native/icons/wifi-off';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings, type TranslationKey } from '@/app/texts';
import { useIsConnected } from '@/platform/network';
import { colors, hideErrorToast, Loader, TarvikText, TarvikTextButton } from '@/ui-kit';
import { useLasting } from '../useLasting';
import { ListNotice } from './ListNotice';

/** How the request behind a list or a page stands. */
export interface ListRequest {
  isFetching: boolean;
  isError: boolean;
  /** Waits for the connection and goes on by itself. */
  isPaused: boolean;
  /** What to say when it failed: "Couldn't load the …". */
  notLoaded: TranslationKey;
  retry: () => void;
}

/** For what is no list and loads in one piece. */
export const toRequestState = (
  { isFetching, isError, isPaused, refetch }: UseQueryResult,
  notLoaded: TranslationKey,
): ListRequest => ({
  isFetching,
  isError,
  isPaused,
  notLoaded,
  retry: () => refetch({ cancelRefetch: false }),
});

/** For what several requests bring together. */
export function joinRequests(requests: [ListRequest, ...ListRequest[]]): ListRequest {
  const has = (state: 'isFetching' | 'isError' | 'isPaused') => requests.some((request) => request[state]);
  return {
    isFetching: has('isFetching'),
    isError: has('isError'),
    isPaused: has('isPaused'),
    notLoaded: (requests.find(({ isError }) => isError) ?? requests[0]).notLoaded,
    retry: () => {
      for (const { isError, isPaused, retry } of requests) if (isError || isPaused) retry();
    },
  };
}

const again = ({ retry }: ListRequest) => ({
  title: strings('retry'),
  onPress: () => {
    hideErrorToast();
    retry();
  },
});

interface NotLoadedProps {
  request: ListRequest;
  /** While it loads. */
  placeholder?: ReactElement;
  /** When the answer holds nothing. Without it the answer itself is missing. */
  empty?: ReactElement;
}

/** Takes the place of a page, or of a list's rows, until they are loaded. */
export function NotLoaded({
  request,
  placeholder = (
    <View style={styles.middle}>
      <Loader width={60} height={60} />
    </View>
  ),
  empty,
}: NotLoadedProps) {
  const isOffline = useIsConnected() === false;
  const { isFetching, isError, isPaused, notLoaded } = request;
  if (isFetching) return placeholder;
  if (!isError && !isPaused && empty) return empty;
  const action = again(request);
  return isOffline || isPaused ? (
    <ListNotice
      icon={WifiOff}
      title={strings('error_no_internet_connection')}
      hint={strings('offline_hint')}
      action={action}
    />
  ) : (
    <ListNotice icon={CloudOff} title={strings(notLoaded)} action={action} />
  );
}

/** Says beside what is there why the rest is missing. */
export function FailedRequest({ request }: { request: ListRequest }) {
  const { isError, isPaused, notLoaded } = request;
  if (!isError && !isPaused) return null;
  return (
    <View style={styles.failed}>
      <TarvikText type="body-3" color={colors.GRAY_05} containerStyle={styles.reason}>
        {strings(isPaused ? 'error_no_internet_connection' : notLoaded)}
      </TarvikText>
      <TarvikTextButton {...again(request)} />
    </View>
  );
}

/**
 * Its height never changes: a list that grows by a message counts as longer, and would ask for
 * the failed page again at once, for ever.
 */
export function ListEnd({ request }: { request: ListRequest }) {
  const isSlow = useLasting(request.isFetching);
  return (
    <View style={styles.end}>
      {isSlow && <Loader />}
      {!request.isFetching && <FailedRequest request={request} />}
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center' },
  failed: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, padding: 4 },
  reason: { flexShrink: 1 },
  end: { height: 84, alignItems: 'center', justifyContent: 'center' },
});
