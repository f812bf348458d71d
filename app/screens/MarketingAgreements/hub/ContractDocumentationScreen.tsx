import FileInput from 'lucide-react-native/icons/file-input';
import FilePlus from 'lucide-react-native/icons/file-plus';
import Files from 'lucide-react-native/icons/files';
import { useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppLayout, ServiceCard, TarvikImage } from '@/app/components';
import { checkAuth } from '@/app/components/auth';
import { pickRandomSupportUserId, SupportChatButton } from '@/app/components/chat';
import { LoadingOrError, toRequestState } from '@/app/components/lists';
import { appConfig } from '@/app/core/config';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import { openGlobalModal, useUser } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, type IconComponent, Loader, TarvikText, toast } from '@/ui-kit';
import { type AgreementConfiguration, useAgreementConfiguration } from '../configuration';

interface ActionProps {
  title: TranslationKey;
  icon: IconComponent;
  onPress: () => void;
}

const Action = ({ title, icon: Icon, onPress }: ActionProps) => (
  <ServiceCard
    title={strings(title)}
    width={104}
    height={120}
    iconBackground="transparent"
    icon={<Icon width={46} height={46} color={colors.PRIMARY} />}
    onPress={onPress}
  />
);

function AgreementService({ configuration }: { configuration: AgreementConfiguration }) {
  const { params } = useAppRoute<'ContractDocumentationScreen'>();
  const { navigate, push } = useAppNavigation();
  const dispatch = useAppDispatch();
  const { isSubscribed } = useUser();
  const { introduction_text, service_availability, support_user_ids } = configuration;
  const introduction = introduction_text?.[appConfig.lang];
  const supportId = useMemo(() => pickRandomSupportUserId(support_user_ids), [support_user_ids]);

  const requireSubscription = (open: () => void) => () => {
    if (service_availability === 'all' || isSubscribed) return open();
    toast({ type: 'error', body: strings('service_for_subscribers_only') });
  };

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <TarvikText type="subtitle-2">{introduction?.title}</TarvikText>
      <TarvikText fontWeight="medium">{introduction?.instructions_title}</TarvikText>
      <TarvikText>{introduction?.instructions}</TarvikText>
      <View style={styles.actions}>
        <Action
          title="create_new_marketing_agreement"
          icon={FilePlus}
          // Uses `push`, so that an unfinished agreement that may be open below is not replaced.
          onPress={requireSubscription(() => push('NewContractDocumentationScreen'))}
        />
        {params?.listing && (
          <Action
            title="add_existing_marketing_agreement"
            icon={FileInput}
            onPress={requireSubscription(() =>
              dispatch(
                openGlobalModal({ type: 'add-existing-contract', params: { listing: params.listing } }),
              ),
            )}
          />
        )}
        <Action
          title="agent_verification_view"
          icon={Files}
          onPress={() => navigate('AllContractsDocumentationsScreen')}
        />
      </View>
      {supportId !== undefined && <SupportChatButton id={supportId} />}
      {introduction?.logo && (
        <View style={styles.provider}>
          <TarvikImage source={{ uri: introduction.logo }} resizeMode="contain" style={styles.logo} />
          <TarvikText type="caption-1" color={colors.GRAY_05}>
            {introduction.powered_by}
          </TarvikText>
        </View>
      )}
    </ScrollView>
  );
}

function Hub() {
  const configuration = useAgreementConfiguration();
  return (
    <AppLayout headerText={strings('agent_verification_agreement')}>
      {configuration.data ? (
        <AgreementService configuration={configuration.data} />
      ) : (
        <LoadingOrError
          request={toRequestState(configuration, 'page_not_loaded')}
          placeholder={<Loader overlay />}
        />
      )}
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 12 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  provider: { alignItems: 'center', gap: 4, marginTop: 12 },
  logo: { width: 72, height: 72 },
});

export const ContractDocumentationScreen = checkAuth(Hub, 'ContractDocumentationScreen');
