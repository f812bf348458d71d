import Flag from 'lucide-react-native/icons/flag';
import { StyleSheet } from 'react-native';
import { logUserAction } from '@/app/core/analytics';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import type { ShownListing } from '@/app/domain';
import { openGlobalModal, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { showDialog, TarvikButton } from '@/ui-kit';

export function ReportListingButton({ listing }: { listing: ShownListing }) {
  const { user } = useUser();
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();

  function press() {
    logUserAction('click_interaction', { target: 'report_listing' });
    if (!user) return navigate('LoginScreen', { returnToListing: listing });
    showDialog({
      title: strings('warning'),
      message: strings('question_sure_to_report_ad'),
      cancelable: false,
      buttons: {
        neutral: { text: strings('no') },
        positive: {
          text: strings('yes'),
          onPress: () => dispatch(openGlobalModal({ type: 'report-listing', params: { listing } })),
        },
      },
    });
  }

  return (
    <TarvikButton
      type="outline"
      color="attention"
      title={strings('report_ad')}
      icon={Flag}
      onPress={press}
      containerStyle={styles.button}
    />
  );
}

const styles = StyleSheet.create({ button: { width: '90%', alignSelf: 'center', borderWidth: 0 } });
