import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProjectWithListings } from '@/app/api/projects';
import { AnimatedFlatList, AppLayout, SubmitButton, TarvikImage } from '@/app/components';
import { ListingSummary } from '@/app/components/listing';
import { appConfig } from '@/app/core/config';
import { asList } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import type { ElasticListing } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, Carousel, colors, getSize, showDialog, TarvikText } from '@/ui-kit';
import { AllImagesButton } from '../parts/PictureOverlayButton';
import { getProjectDescription, getProjectFileUrl, getProjectTitle } from '../projectTexts';
import { useCountProjectView } from './useCountProjectView';
import { useRequestContactAndReturnToMap } from './useRequestContactAndReturnToMap';

const MAX_PICTURES = 7;

function About({ project }: { project: ProjectWithListings }) {
  const { navigate } = useAppNavigation();
  const openGallery = () => navigate('ProjectGalleryScreen', { project });
  const images = asList(project.imgs).slice(0, MAX_PICTURES);
  return (
    <View style={styles.about}>
      {project.cover_img ? (
        <TarvikImage
          source={{ uri: getProjectFileUrl(project.cover_img) }}
          style={styles.cover}
          resizeMode="cover"
        />
      ) : null}
      <TarvikText type="body-2" color={colors.GRAY_05} containerStyle={styles.text}>
        {getProjectDescription(project)}
      </TarvikText>
      <View>
        <Carousel
          locale={appConfig.lang}
          width={360}
          height={180}
          loop={images.length > 1}
          data={images}
          renderItem={({ item }) => (
            <BaseTarvikPressable
              accessibilityRole="button"
              accessibilityLabel={strings('all_images')}
              onPress={openGallery}
            >
              <TarvikImage
                source={{ uri: getProjectFileUrl(item) }}
                style={styles.picture}
                resizeMode="cover"
              />
            </BaseTarvikPressable>
          )}
        />
        <View style={styles.all}>
          <AllImagesButton onPress={openGallery} />
        </View>
      </View>
      <View style={styles.text}>
        <TarvikText type="subtitle-2">{strings('project_listings')}</TarvikText>
        <TarvikText type="body-2" color={colors.PRIMARY_07}>
          {strings('number_of_project_listings', { listings: project.listings.length })}
        </TarvikText>
      </View>
    </View>
  );
}

export function ProjectScreen() {
  const { project } = useAppRoute<'ProjectScreen'>().params;
  const { listings } = project;
  const { user } = useUser();
  const { navigate } = useAppNavigation();
  const { submit, isPending } = useRequestContactAndReturnToMap(project.id);
  useCountProjectView(project.id);

  const confirmContactRequest = () => {
    if (!user) return navigate('LoginScreen', { returnToProject: project });
    showDialog({
      title: strings('project_request_contact'),
      message: strings('project_request_contact_note'),
      buttons: {
        neutral: { text: strings('cancel') },
        positive: { text: strings('agree'), onPress: () => submit() },
      },
    });
  };

  const renderUnit = useCallback(
    ({ item }: { item: ElasticListing }) => (
      <ListingSummary listing={item} listings={listings} single backTo="FeaturedListingsScreen" />
    ),
    [listings],
  );
  return (
    <AppLayout headerText={getProjectTitle(project)} backgroundColor={colors.GRAY_01}>
      <AnimatedFlatList
        data={listings}
        renderItem={renderUnit}
        keyExtractor={({ id }) => String(id)}
        ListHeaderComponent={<About project={project} />}
      />
      <SubmitButton
        title={strings('project_request_contact')}
        loading={isPending}
        onPress={confirmContactRequest}
      />
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  about: { gap: 12, paddingBottom: 8 },
  cover: getSize(360, 140),
  picture: getSize(360, 180),
  text: { paddingHorizontal: 16 },
  all: { position: 'absolute', bottom: 50, start: 10 },
});
