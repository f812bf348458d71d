import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RealEstatesProject } from '@/app/api/projects';
import { getPictureUrl } from '@/app/components/listing';
import { asList } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import { projectsForSale } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import { ProjectTile } from './ProjectTile';
import { Strip } from './Strip';

function BookableProjectBanner({ project }: { project: RealEstatesProject }) {
  const { navigate } = useAppNavigation();
  const [image] = asList(project.imgs);
  return (
    <ProjectTile
      project={project}
      picture={image && getPictureUrl(image)}
      onPress={() => navigate('ProjectDetailScreen', { project })}
    />
  );
}

/** The projects that the map shows, and the way to those of the whole city. */
export const BookableProjectHighlight = memo(function BookableProjectHighlight() {
  const { navigate } = useAppNavigation();
  const projects = useAppSelector(projectsForSale);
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
      <Strip>
        {projects.map((project) => (
          <BookableProjectBanner key={project.id} project={project} />
        ))}
      </Strip>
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
