import { StyleSheet, View } from 'react-native';
import { useListingAnimations } from '@/app/components/listing';
import { appConfig } from '@/app/core/config';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import type { RealEstateProjectDetails } from '../operations';
import { ScreenPlaceholder } from '../parts/ScreenPlaceholder';
import { ScreenSection } from '../parts/ScreenSection';
import { TwoColumnsDetailDisplay } from '../parts/TwoColumnsDetailDisplay';
import { getProjectDescription } from '../projectTexts';
import { UnitListView } from '../units/UnitListView';
import { FeatureSection } from './FeatureSection';
import { NearbyLandmarks } from './NearbyLandmarks';
import { ProjectActions } from './ProjectActions';
import { ProjectHeader } from './ProjectHeader';
import { ProjectKeyFigures } from './ProjectKeyFigures';
import { ProjectMetasGrid } from './ProjectMetasGrid';
import { ProjectNameAndDeveloper } from './ProjectNameAndDeveloper';
import { ProjectPictures } from './ProjectPictures';
import { ProjectVideosAndTours } from './ProjectVideosAndTours';
import { showProjectNotFoundToast, useProjectDetails } from './useProjectDetails';

function Texts({ project }: { project: RealEstateProjectDetails }) {
  const { features, warranty_and_maintenance, after_sale_services } = project.meta_data ?? {};
  return (
    <>
      <ScreenSection title={strings('ad_detail_more_input')}>
        <TarvikText type="body-2">{getProjectDescription(project)}</TarvikText>
      </ScreenSection>
      <FeatureSection features={features ?? []} />
      <ProjectVideosAndTours project={project} />
      <ScreenSection title={strings('warranties_and_maintenance')}>
        <TwoColumnsDetailDisplay
          data={(warranty_and_maintenance ?? []).map(
            ({ meta_key_id, meta_key_name, value, icon_url_svg }) => ({
              key: String(meta_key_id),
              title: meta_key_name[appConfig.lang],
              value: value?.[appConfig.lang] ?? '',
              icon_url_svg,
            }),
          )}
        />
      </ScreenSection>
      <NearbyLandmarks project={project} />
      {after_sale_services?.length ? (
        <ScreenSection title={strings('after_sales_service')}>
          <ProjectMetasGrid data={after_sale_services} />
        </ScreenSection>
      ) : null}
    </>
  );
}

export function ProjectDetailScreen() {
  const { projectId, project: passedProject } = useAppRoute<'ProjectDetailScreen'>().params;
  const { query, ...actions } = useProjectDetails(passedProject?.id ?? projectId ?? 0);
  const { data: project } = query;
  const { scrollHandler, y, mediaHeight } = useListingAnimations();

  if (!project) return <ScreenPlaceholder query={query} showMissing={showProjectNotFoundToast} />;
  return (
    <View style={styles.screen}>
      <ProjectHeader project={project} y={y} mediaHeight={mediaHeight} />
      <UnitListView project={project} onScroll={scrollHandler}>
        <ProjectPictures project={project} mediaHeight={mediaHeight} />
        <ProjectNameAndDeveloper project={project} />
        <ProjectKeyFigures project={project} />
        <Texts project={project} />
      </UnitListView>
      <ProjectActions {...actions} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.WHITE },
});
