import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { ListingHeader, useListingAnimations } from '@/app/components/listing';
import { FailedRequest } from '@/app/components/lists';
import { appConfig } from '@/app/core/config';
import { useAppRoute } from '@/app/core/navigation';
import { numberWithCommas } from '@/app/domain';
import {
  CallFollower,
  GenericLoanButton,
  GenericLoanSection,
  ListingScreenFooter,
  useSwipe,
} from '@/app/screens/Listing';
import { strings } from '@/app/texts';
import { colors, Dimensions, getSize, Loader, TarvikText } from '@/ui-kit';
import { ProjectFeatures } from '../parts/ProjectFeatures';
import { Section } from '../parts/Section';
import { WaitingPage } from '../parts/WaitingPage';
import { WarrantiesMaintenance } from '../parts/WarrantiesMaintenance';
import { projectNotFoundToast } from '../project/useProjectDetails';
import { descriptionOf } from '../projectTexts';
import { ReserveCard } from './ReserveCard';
import type { UnitProject } from './types';
import { UnitListingDetails } from './UnitListingDetails';
import { Slides, UnitPictures } from './UnitPictures';
import { useBookPress } from './useBookPress';
import { useProjectBooking } from './useProjectBooking';
import { useUnitSteps } from './useUnitSteps';

const planUrl = (name: string) => `${appConfig.s3Assets}/unites-plans/${name}`;

const noSteps: Omit<ReturnType<typeof useUnitSteps>, 'unit' | 'isStepped'> = {
  index: 0,
  total: 0,
  onNext: undefined,
  onPrev: undefined,
};

// What a swipe uncovers until the neighbour is there.
const Coming = ({ side }: { side: 1 | -1 }) => (
  <View
    aria-hidden
    pointerEvents="none"
    style={[styles.coming, { transform: [{ translateX: side * Dimensions.deviceWidth }] }]}
  >
    <Loader overlay />
  </View>
);

const AboutProject = ({ project }: { project: UnitProject }) => (
  <>
    <Section title={strings('about_project')}>
      <TarvikText type="body-2">{descriptionOf(project)}</TarvikText>
    </Section>
    <ProjectFeatures project={project} />
    <WarrantiesMaintenance warranties={project.meta_data?.warranty_and_maintenance} />
  </>
);

export function ProjectUnitDetailScreen() {
  const { projectId, project: given } = useAppRoute<'ProjectUnitDetailScreen'>().params;
  const { unit, isStepped, ...steps } = useUnitSteps();
  const booking = useProjectBooking(unit.project_id || projectId || 0, unit.id, given);
  const { project, isMissing, request } = booking;
  // The confirmation names no unit: it must come while the reserved one is shown.
  const { index, total, onNext, onPrev } = booking.isBooking ? noSteps : steps;
  const onBookPressed = useBookPress(project, booking.bookProjectUnit);
  const { y, mediaHeight } = useListingAnimations();
  const page = useRef<ScrollView>(null);
  const { translateX, panHandlers, style: draggable } = useSwipe({ onNext, onPrev });

  // Another unit starts at its top, in the place that the finger moved away.
  const { id } = unit;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each unit starts anew
  useLayoutEffect(() => {
    page.current?.scrollTo({ y: 0, animated: false });
    translateX.setValue(0);
  }, [id, translateX]);

  if (!project && !isStepped) {
    return <WaitingPage request={request} isMissing={isMissing} tell={projectNotFoundToast} />;
  }

  // Pictures and strips are swiped for themselves.
  const Swiped = (children: ReactNode) => (
    <View {...panHandlers} style={draggable}>
      {children}
    </View>
  );
  return (
    <CallFollower>
      <View style={styles.screen}>
        <ListingHeader listing={unit} isOwner={false} y={y} mediaHeight={mediaHeight} showHeader floats />
        <Animated.View style={[styles.page, { transform: [{ translateX }] }]}>
          <ScrollView ref={page} contentContainerStyle={styles.content}>
            <View key={id}>
              <UnitPictures unit={unit} project={project} mediaHeight={mediaHeight} />
              {Swiped(
                <>
                  <View style={styles.main}>
                    <TarvikText type="subtitle-1" fontWeight="semiBold" isHeading>
                      {unit.unit_code}
                    </TarvikText>
                    <TarvikText type="subtitle-1" color={colors.PRIMARY}>
                      {`${numberWithCommas(unit.price)} ${strings('sar')}`}
                    </TarvikText>
                    <GenericLoanButton listing={unit} />
                  </View>
                  <UnitListingDetails listing={unit} />
                </>,
              )}
              {project ? <AboutProject project={project} /> : <FailedRequest request={request} />}
              {Swiped(<GenericLoanSection listing={unit} />)}
              <Section title={strings('unit_plan')} isWide>
                <Slides names={unit.bookable_unit_plans} addressOf={planUrl} isWhole />
              </Section>
            </View>
          </ScrollView>
          {onPrev && <Coming side={-1} />}
          {onNext && <Coming side={1} />}
        </Animated.View>
        {!isMissing && (
          <ReserveCard isLoading={booking.isBooking} disabled={!project} onPress={onBookPressed} />
        )}
        <ListingScreenFooter
          listing={unit}
          index={index}
          total={total}
          onPrev={() => onPrev?.()}
          onNext={() => onNext?.()}
          isOwner={false}
          isProjectUnit
        />
      </View>
    </CallFollower>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.WHITE },
  page: { flex: 1 },
  content: { paddingBottom: getSize(360, 100).height },
  coming: { ...StyleSheet.absoluteFill, backgroundColor: colors.GRAY_01 },
  main: { gap: 4, padding: 16 },
});
