import EyeOff from 'lucide-react-native/icons/eye-off';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { UserSearch } from '@/app/api/requests';
import { AppLayout, useLeaveWhenNotFound } from '@/app/components';
import { PreviousNextBar } from '@/app/components/listing';
import { LoadingOrError } from '@/app/components/lists';
import { getPriceFromObject } from '@/app/domain';
import { shortFormat, strings } from '@/app/texts';
import { border, ClickableIcon, colors, Loader, TarvikButton, TarvikText, TopAppBar, toast } from '@/ui-kit';
import { RequestFields } from './RequestFields';
import { UserSearchLocationMap } from './UserSearchLocationMap';
import { useCurrentPropertyRequest } from './useCurrentPropertyRequest';
import { useUserSearchesMutations } from './useUserSearchesMutations';

function Description({ children }: { children: string }) {
  return (
    <View style={styles.description}>
      <TarvikText fontWeight="medium">{strings('description')}</TarvikText>
      <View style={styles.box}>
        <TarvikText type="body-2">{children}</TarvikText>
      </View>
    </View>
  );
}

interface DetailsProps extends Pick<ReturnType<typeof useCurrentPropertyRequest>, 'onNext' | 'onPrevious'> {
  request: UserSearch;
}

function Details({ request, onNext, onPrevious }: DetailsProps) {
  const { onApplyOffer, isApproveLoading, onIgnoreOffer, isIgnoreLoading } = useUserSearchesMutations({
    request,
  });
  const { title, description, create_time, data } = request;
  const ignore = isIgnoreLoading ? (
    <Loader size="small" width={20} height={20} />
  ) : (
    <ClickableIcon
      icon={EyeOff}
      color={colors.GRAY_05}
      accessibilityLabel={strings('ignore')}
      onPress={onIgnoreOffer}
    />
  );
  return (
    <AppLayout
      backgroundColor={colors.GRAY_01}
      customHeader={
        <TopAppBar
          center={<TarvikText type="subtitle-2">{getPriceFromObject(data?.price)}</TarvikText>}
          right={ignore}
        />
      }
    >
      <ScrollView contentContainerStyle={styles.content}>
        <TarvikText fontWeight="bold" isHeading containerStyle={styles.text}>
          {title}
        </TarvikText>
        <RequestFields request={request} />
        {Boolean(description) && <Description>{description ?? ''}</Description>}
        {create_time ? (
          <TarvikText type="caption-1" color={colors.GRAY_05} containerStyle={styles.text}>
            {`${strings('create_date')} ${shortFormat(create_time * 1000)}`}
          </TarvikText>
        ) : null}
        <UserSearchLocationMap request={request} />
      </ScrollView>
      <PreviousNextBar onNext={onNext} onPrevious={onPrevious}>
        <TarvikButton
          type="outline"
          title={strings('make_offer')}
          loading={isApproveLoading}
          onPress={onApplyOffer}
        />
      </PreviousNextBar>
    </AppLayout>
  );
}

const showNotFoundToast = () => toast({ type: 'error', body: strings('user_search_not_found') });

export function UserSearchDetailsScreen() {
  const { request, lookup, ...steps } = useCurrentPropertyRequest();
  useLeaveWhenNotFound(!lookup && !request, { showMessage: showNotFoundToast, backTo: 'MapScreen' });
  if (lookup) {
    return (
      <AppLayout headerText={strings('user_searches')}>
        <LoadingOrError request={lookup} placeholder={<Loader overlay />} />
      </AppLayout>
    );
  }
  return request ? <Details request={request} {...steps} /> : null;
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingVertical: 16 },
  text: { paddingHorizontal: 16 },
  description: { gap: 8, paddingHorizontal: 16 },
  box: {
    padding: 12,
    ...border.md,
    borderColor: colors.GRAY_02,
    borderRadius: 8,
    backgroundColor: colors.WHITE,
  },
});
