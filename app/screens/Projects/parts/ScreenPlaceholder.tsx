import { StyleSheet, View } from 'react-native';
import { useLeaveWhenNotFound } from '@/app/components';
import { BackButton } from '@/app/components/listing';
import { LoadingOrError, type RequestState } from '@/app/components/lists';
import { colors, Loader } from '@/ui-kit';

interface ScreenPlaceholderProps {
  request: RequestState;
  /** True if the requested item doesn't exist. The screen closes then. */
  isMissing: boolean;
  /** Shows a message that the item doesn't exist, instead of the usual toast. */
  showMissing?: () => void;
}

/** Shown instead of a screen until its data are loaded. */
export function ScreenPlaceholder({ request, isMissing, showMissing }: ScreenPlaceholderProps) {
  useLeaveWhenNotFound(isMissing, { showMessage: showMissing });
  const loader = <Loader overlay />;
  return (
    <View style={styles.page}>
      {isMissing ? loader : <LoadingOrError request={request} placeholder={loader} empty={loader} />}
      <BackButton />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: colors.GRAY_01 },
});
