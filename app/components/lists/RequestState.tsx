import type { UseQueryResult } from '@tanstack/react-query';
import CloudOff from 'lucide-react-native/icons/cloud-off';
import WifiOff from 'lucide-react-native/icons/wifi-off';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings, type TranslationKey } from '@/app/texts';
import { useIsConnected } from '@/platform/network';
import { colors, hideErrorToast, Loader, TarvikText, TarvikTextButton } from '@/ui-kit';
import { useDelayedTrue } from '../useDelayedTrue';
import { EmptyStateNotice } from './EmptyStateNotice';

/** The loading state of a list or a screen. */
export interface RequestState {
  isFetching: boolean;
  isError: boolean;
  /**
   * True while the request waits because the device is offline. The request continues automatically when the
   * device is online again.
   */
  isPaused: boolean;
  /** The error message if the request fails: "Couldn't load the …". */
  notLoaded: TranslationKey;
  retry: () => void;
}

/**
 * Converts the result of `useQuery` into the `request` prop of `LoadingOrError` and similar components. For
 * `usePagedList`, pass its `request` instead.
 */
export const toRequestState = (
  { isFetching, isError, isPaused, refetch }: UseQueryResult,
  notLoaded: TranslationKey,
): RequestState => ({
  isFetching,
  isError,
  isPaused,
  notLoaded,
  retry: () => refetch({ cancelRefetch: false }),
});

/** Combines the states of several requests whose data are shown together. */
export function combineRequestStates(requests: [RequestState, ...RequestState[]]): RequestState {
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

const getRetryButtonProps = ({ retry }: RequestState) => ({
  title: strings('retry'),
  onPress: () => {
    hideErrorToast();
    retry();
  },
});

interface LoadingOrErrorProps {
  request: RequestState;
  /** Shown while the request is loading. */
  placeholder?: ReactElement;
  /** Shown if the response is empty. Without this prop, an empty response counts as an error. */
  empty?: ReactElement;
}

/** Shown until a screen or a list has loaded: a loader, an error message with a retry button, or `empty`. */
export function LoadingOrError({
  request,
  placeholder = (
    <View style={styles.middle}>
      <Loader width={60} height={60} />
    </View>
  ),
  empty,
}: LoadingOrErrorProps) {
  const isOffline = useIsConnected() === false;
  const { isFetching, isError, isPaused, notLoaded } = request;
  if (isFetching) return placeholder;
  if (!isError && !isPaused && empty) return empty;
  const action = getRetryButtonProps(request);
  return isOffline || isPaused ? (
    <EmptyStateNotice
      icon={WifiOff}
      title={strings('error_no_internet_connection')}
      hint={strings('offline_hint')}
      action={action}
    />
  ) : (
    <EmptyStateNotice icon={CloudOff} title={strings(notLoaded)} action={action} />
  );
}

/** Shows an error message with a retry button next to content that has already loaded. */
export function InlineRequestError({ request }: { request: RequestState }) {
  const { isError, isPaused, notLoaded } = request;
  if (!isError && !isPaused) return null;
  return (
    <View style={styles.failed}>
      <TarvikText type="body-3" color={colors.GRAY_05} containerStyle={styles.reason}>
        {strings(isPaused ? 'error_no_internet_connection' : notLoaded)}
      </TarvikText>
      <TarvikTextButton {...getRetryButtonProps(request)} />
    </View>
  );
}

/**
 * Shows the loader or the error message at the end of a list. The height must never change. Otherwise the
 * list would assume new content and request the failed page again and again.
 */
export function PagedListFooter({ request }: { request: RequestState }) {
  const isSlow = useDelayedTrue(request.isFetching);
  return (
    <View style={styles.end}>
      {isSlow && <Loader />}
      {!request.isFetching && <InlineRequestError request={request} />}
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center' },
  failed: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, padding: 4 },
  reason: { flexShrink: 1 },
  end: { height: 84, alignItems: 'center', justifyContent: 'center' },
});
