import { useQuery } from '@tanstack/react-query';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppLayout, ServiceCard, TarvikImage } from '@/app/components';
import { LoadingOrError, toRequestState } from '@/app/components/lists';
import { appConfig } from '@/app/core/config';
import { asList, openUrl } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import { SvgPicture } from '@/platform/svgPicture';
import { BaseTarvikPressable, Carousel, colors, getSize, Loader, shadows, TarvikText } from '@/ui-kit';
import { stcConfigurationsQuery } from './operations';

export function StcServicesScreen() {
  const request = useQuery({ queryKey: ['stcConfigurationsQuery'], queryFn: stcConfigurationsQuery });
  const { data: page } = request;
  const banners = asList(page?.banners);

  return (
    <AppLayout headerText={strings('stc_services')} backgroundColor={colors.GRAY_01}>
      {page ? (
        <ScrollView contentContainerStyle={styles.page}>
          <View style={styles.banners}>
            {banners.length > 0 && (
              <Carousel
                locale={appConfig.lang}
                width={360}
                height={120}
                data={banners}
                renderItem={({ item: { img, link } }) => (
                  <BaseTarvikPressable
                    accessibilityRole="link"
                    accessibilityLabel={strings('stc_services')}
                    onPress={() => openUrl(link)}
                    containerStyle={styles.banner}
                  >
                    <TarvikImage source={{ uri: img ?? '' }} resizeMode="stretch" style={styles.picture} />
                  </BaseTarvikPressable>
                )}
              />
            )}
          </View>
          <TarvikText textAlign="center">{page.header_text}</TarvikText>
          <View style={styles.services}>
            {asList(page.services).map(({ icon, text, link }) => (
              <View key={`${text} ${link}`} style={styles.tile}>
                <ServiceCard
                  title={text ?? ''}
                  width={95}
                  height={95}
                  iconBackground={colors.WHITE}
                  containerStyle={shadows.sm}
                  titleProps={{ numberOfLines: 2 }}
                  icon={<SvgPicture uri={icon} size={getSize(46).width} />}
                  onPress={() => openUrl(link)}
                />
              </View>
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

const styles = StyleSheet.create({
  page: { gap: 16, paddingBottom: 24 },
  banners: { minHeight: getSize(360, 120).height, marginTop: 12 },
  banner: { ...getSize(336, 110), alignSelf: 'center', borderWidth: 1, borderColor: colors.GRAY_02 },
  picture: getSize(336, 110),
  services: {
    width: getSize(336).width,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'center',
    rowGap: 12,
  },
  // Uses a row, because a column would stretch each card to the height of the whole grid.
  tile: { width: '33.33%', flexDirection: 'row', justifyContent: 'center' },
});
