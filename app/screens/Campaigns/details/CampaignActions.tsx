import { StyleSheet } from 'react-native';
import { activateSovCampaign, type SovCampaignFullDetails, stopSovCampaign } from '@/app/api/campaigns';
import { BottomContainer, useSubmit } from '@/app/components';
import { useAppNavigation, useGetIsCurrentScreen } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { showDialog, TarvikButton } from '@/ui-kit';
import { getCampaignUpdateKey, reloadCampaignsSearchAndWallet } from '../campaignUpdates';

export function CampaignActions({ details }: { details: SovCampaignFullDetails }) {
  const { navigate } = useAppNavigation();
  const isCurrentScreen = useGetIsCurrentScreen();
  const { id = 0, status } = details.sov_campaign ?? {};
  const canStart = status === 'NOT_STARTED' || status === 'STOPPED';
  const changeStatus = canStart ? activateSovCampaign : stopSovCampaign;

  const { submit, isPending } = useSubmit(getCampaignUpdateKey(id), async () => {
    const { message } = await changeStatus(id);
    reloadCampaignsSearchAndWallet();
    if (message && isCurrentScreen()) {
      const buttons = { neutral: { text: strings('ok') } };
      showDialog({ title: message, message, buttons, cancelable: true });
    }
  });

  const confirmStop = () =>
    showDialog({
      message: strings('stop_campaign_confirmation'),
      cancelable: true,
      buttons: {
        neutral: { text: strings('cancel') },
        negative: { text: strings('confirm'), onPress: submit },
      },
    });

  if (!status || status === 'ENDED') return null;
  return (
    <BottomContainer style={styles.bar}>
      <TarvikButton
        color="white"
        title={strings('edit')}
        disabled={isPending || !details.listing}
        containerStyle={styles.button}
        onPress={() => navigate('EditCampaignForm', { campaignFullDetails: details })}
      />
      {canStart ? (
        <TarvikButton
          title={strings('activate_campaign')}
          loading={isPending}
          containerStyle={styles.button}
          onPress={submit}
        />
      ) : (
        <TarvikButton
          type="outline"
          color="attention"
          title={strings('stop_campaign')}
          loading={isPending}
          containerStyle={styles.button}
          onPress={confirmStop}
        />
      )}
    </BottomContainer>
  );
}

const styles = StyleSheet.create({ bar: { gap: 12 }, button: { flex: 1 } });
