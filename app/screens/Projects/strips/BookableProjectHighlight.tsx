import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RealEstatesProject } from '@/app/api/projects';
import { getFullPictureUrl } from '@/app/components/listing';
import { asList } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import { selectProjectsInForSaleMode } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import { HorizontalScrollRow } from './HorizontalScrollRow';
import { ProjectTile } from './ProjectTile';

function BookableProjectBanner({ project }: { project: RealEstatesProject }) {
  const { navigate } = useAppNavigation();
  const [image] = asList(project.imgs);
  return (
    <ProjectTile
      project={project}
      picture={image && getFullPictureUrl(image)}
      onPress={() => navigate('ProjectDetailScreen', { project })}
    />
  );
}

/** Shows the projects in the visible part of the map, with a link to all projects of the city. */
export const BookableProjectHighlight = memo(function BookableProjectHighlight() {
  const { navigate } = useAppNavigation();
  const projects = useAppSelector(selectProjectsInForSaleMode);
  if (!projects?.length) return null;
  return (
    <View>
      <View style={styles.heading}>
        <TarvikText type="subtitle-2">{strings('real_estate_projects')}</TarvikText>
        <TarvikText
          type="body-2"
          fontWeight="medium"
          pressableColor={colors.BLUE_07}
          onPress={() => navigate('BookableProjectsScreen')}
        >
          {strings('see_all_project')}
        </TarvikText>
      </View>
      <HorizontalScrollRow>
        {projects.map((project) => (
          <BookableProjectBanner key={project.id} project={project} />
        ))}
      </HorizontalScrollRow>
    </View>
  );
});

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingTop: 8,
  },
});
