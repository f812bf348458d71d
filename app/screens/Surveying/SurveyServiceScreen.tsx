import { useQuery } from '@tanstack/react-query';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppLayout, ServiceCard, TarvikImage } from '@/app/components';
import { checkAuth } from '@/app/components/auth';
import { LoadingOrError, toRequestState } from '@/app/components/lists';
import { appConfig } from '@/app/core/config';
import { asList } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { SvgPicture } from '@/platform/svgPicture';
import { colors, getSize, Loader } from '@/ui-kit';
import { getSurveyingServiceInfo } from './operations';

function SurveyServices() {
  const { navigate } = useAppNavigation();
  const request = useQuery({ queryKey: ['getSurveyingServiceInfo'], queryFn: getSurveyingServiceInfo });
  const { data: surveyingInfo } = request;
  const { lang } = appConfig;

  return (
    <AppLayout headerText={surveyingInfo?.[`title_${lang}`] ?? ''} backgroundColor={colors.GRAY_01}>
      {surveyingInfo ? (
        <ScrollView contentContainerStyle={styles.page}>
          {surveyingInfo.vendor_logo ? (
            <TarvikImage
              source={{ uri: surveyingInfo.vendor_logo }}
              resizeMode="contain"
              style={styles.logo}
            />
          ) : null}
          <View style={styles.services}>
            {asList(surveyingInfo.services).map((service) => (
              <ServiceCard
                key={service.code}
                title={service[lang] ?? ''}
                width={104}
                height={106}
                titleProps={{ numberOfLines: 2 }}
                icon={<SvgPicture uri={service.icon_svg} size={getSize(42).width} />}
                onPress={() =>
                  navigate('SurveyServiceFormScreen', { service, note: surveyingInfo.cities_note })
                }
              />
            ))}
          </View>
        </ScrollView>
      ) : (
        <LoadingOrError
          request={toRequestState(request, 'page_not_loaded')}
          placeholder={<Loader overlay />}
        />
      )}
    </AppLayout>
  );
}

export const SurveyServiceScreen = checkAuth(SurveyServices, 'SurveyServiceScreen');

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 20, paddingVertical: 20 },
  logo: getSize(250, 60),
  // Three cards fill a row. The gap leaves room for rounding errors in their widths.
  services: {
    width: getSize(336).width,
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: getSize(10).width,
  },
});
