import { StyleSheet, View } from 'react-native';
import { useLeaveWhenNotFound } from '@/app/components';
import { BackButton } from '@/app/components/listing';
import { type ListRequest, NotLoaded } from '@/app/components/lists';
import { colors, Loader } from '@/ui-kit';

interface WaitingPageProps {
  request: ListRequest;
  /** What it waits for does not exist: the page is left. */
  isMissing: boolean;
  /** Tells the user that it does not exist, in place of the usual toast. */
  tell?: () => void;
}

/** Stands for a page until its subject is loaded. */
export function WaitingPage({ request, isMissing, tell }: WaitingPageProps) {
  useLeaveWhenNotFound(isMissing, { tell });
  const loader = <Loader overlay />;
  return (
    <View style={styles.page}>
      {isMissing ? loader : <NotLoaded request={request} placeholder={loader} empty={loader} />}
      <BackButton />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: colors.GRAY_01 },
});
