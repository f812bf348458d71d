import { StyleSheet, View } from 'react-native';
import { useListingAnimations } from '@/app/components/listing';
import { appConfig } from '@/app/core/config';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import type { RealEstateProjectDetails } from '../operations';
import { Section } from '../parts/Section';
import { TwoColumnsDetailDisplay } from '../parts/TwoColumnsDetailDisplay';
import { WaitingPage } from '../parts/WaitingPage';
import { descriptionOf } from '../projectTexts';
import { UnitListView } from '../units/UnitListView';
import { FeatureSection } from './FeatureSection';
import { NearbyLandmarks } from './NearbyLandmarks';
import { ProjectActions } from './ProjectActions';
import { ProjectFigures } from './ProjectFigures';
import { ProjectHeader } from './ProjectHeader';
import { ProjectIdentity } from './ProjectIdentity';
import { ProjectMetasGrid } from './ProjectMetasGrid';
import { ProjectPictures } from './ProjectPictures';
import { ProjectReview } from './ProjectReview';
import { projectNotFoundToast, useProjectDetails } from './useProjectDetails';

function Texts({ project }: { project: RealEstateProjectDetails }) {
  const { features, warranty_and_maintenance, after_sale_services } = project.meta_data ?? {};
  return (
    <>
      <Section title={strings('ad_detail_more_input')}>
        <TarvikText type="body-2">{descriptionOf(project)}</TarvikText>
      </Section>
      <FeatureSection features={features ?? []} />
      <ProjectReview project={project} />
      <Section title={strings('warranties_and_maintenance')}>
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
      </Section>
      <NearbyLandmarks project={project} />
      {after_sale_services?.length ? (
        <Section title={strings('after_sales_service')}>
          <ProjectMetasGrid data={after_sale_services} />
        </Section>
      ) : null}
    </>
  );
}

export function ProjectDetailScreen() {
  const { projectId, project: given } = useAppRoute<'ProjectDetailScreen'>().params;
  const { project, isMissing, request, ...actions } = useProjectDetails(given?.id ?? projectId ?? 0);
  const { scrollHandler, y, mediaHeight } = useListingAnimations();

  if (!project) return <WaitingPage request={request} isMissing={isMissing} tell={projectNotFoundToast} />;
  return (
    <View style={styles.screen}>
      <ProjectHeader project={project} y={y} mediaHeight={mediaHeight} />
      <UnitListView project={project} onScroll={scrollHandler}>
        <ProjectPictures project={project} mediaHeight={mediaHeight} />
        <ProjectIdentity project={project} />
        <ProjectFigures project={project} />
        <Texts project={project} />
      </UnitListView>
      <ProjectActions {...actions} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.WHITE },
});
