import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { ListingHeader, useListingAnimations } from '@/app/components/listing';
import { InlineRequestError, toRequestState } from '@/app/components/lists';
import { appConfig } from '@/app/core/config';
import { useAppRoute } from '@/app/core/navigation';
import { numberWithCommas } from '@/app/domain';
import {
  CallTrackingProvider,
  GenericLoanButton,
  GenericLoanSection,
  ListingScreenFooter,
  useSwipeBetweenListings,
} from '@/app/screens/Listing';
import { strings } from '@/app/texts';
import { colors, Dimensions, getSize, Loader, TarvikText } from '@/ui-kit';
import { ProjectFeatures } from '../parts/ProjectFeatures';
import { isItemMissing, ScreenPlaceholder } from '../parts/ScreenPlaceholder';
import { ScreenSection } from '../parts/ScreenSection';
import { WarrantiesMaintenance } from '../parts/WarrantiesMaintenance';
import { showProjectNotFoundToast } from '../project/useProjectDetails';
import { getProjectDescription } from '../projectTexts';
import { ReserveUnitCard } from './ReserveUnitCard';
import type { UnitProject } from './types';
import { UnitListingDetails } from './UnitListingDetails';
import { PictureCarousel, UnitPictures } from './UnitPictures';
import { useProjectBooking } from './useProjectBooking';
import { useProjectUnitNavigation } from './useProjectUnitNavigation';
import { useReserveUnitPressHandler } from './useReserveUnitPressHandler';

const getPlanUrl = (name: string) => `${appConfig.s3Assets}/unites-plans/${name}`;

const noSteps: Omit<ReturnType<typeof useProjectUnitNavigation>, 'unit' | 'isStepped'> = {
  index: 0,
  total: 0,
  onNext: undefined,
  onPrev: undefined,
};

// Loader in place of the project's next or previous housing unit. Visible while the user swipes, until that
// unit is rendered.
const NextUnitLoader = ({ side }: { side: 1 | -1 }) => (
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
    <ScreenSection title={strings('about_project')}>
      <TarvikText type="body-2">{getProjectDescription(project)}</TarvikText>
    </ScreenSection>
    <ProjectFeatures project={project} />
    <WarrantiesMaintenance warranties={project.meta_data?.warranty_and_maintenance} />
  </>
);

export function ProjectUnitDetailScreen() {
  const { projectId, project: passedProject } = useAppRoute<'ProjectUnitDetailScreen'>().params;
  const { unit, isStepped, ...steps } = useProjectUnitNavigation();
  const booking = useProjectBooking(unit.project_id || projectId || 0, unit.id, passedProject);
  const { project, search } = booking;
  // Don't let the user switch to another unit during a reservation, because the confirmation doesn't name the
  // reserved unit.
  const { index, total, onNext, onPrev } = booking.isBooking ? noSteps : steps;
  const onBookPressed = useReserveUnitPressHandler(project, booking.bookProjectUnit);
  const { y, mediaHeight } = useListingAnimations();
  const scrollView = useRef<ScrollView>(null);
  const { translateX, reset, panHandlers, style: draggable } = useSwipeBetweenListings({ onNext, onPrev });

  // When another unit is shown, scrolls to the top and resets the position of the swipe.
  const { id } = unit;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each project unit must start at the top
  useLayoutEffect(() => {
    scrollView.current?.scrollTo({ y: 0, animated: false });
    reset();
  }, [id, reset]);

  if (!project && !isStepped) {
    return <ScreenPlaceholder query={search} showMissing={showProjectNotFoundToast} />;
  }

  // Makes the content swipeable. Pictures and horizontal lists are left out, because they have their own
  // swipes.
  const renderSwipeable = (children: ReactNode) => (
    <View {...panHandlers} style={draggable}>
      {children}
    </View>
  );
  return (
    <CallTrackingProvider>
      <View style={styles.screen}>
        <ListingHeader listing={unit} isOwner={false} y={y} mediaHeight={mediaHeight} showHeader floats />
        <Animated.View style={[styles.page, { transform: [{ translateX }] }]}>
          <ScrollView ref={scrollView} contentContainerStyle={styles.content}>
            <View key={id}>
              <UnitPictures unit={unit} project={project} mediaHeight={mediaHeight} />
              {renderSwipeable(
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
              {project ? (
                <AboutProject project={project} />
              ) : (
                <InlineRequestError request={toRequestState(search, 'page_not_loaded')} />
              )}
              {renderSwipeable(<GenericLoanSection listing={unit} />)}
              <ScreenSection title={strings('unit_plan')} isWide>
                <PictureCarousel names={unit.bookable_unit_plans} getUrl={getPlanUrl} isWhole />
              </ScreenSection>
            </View>
          </ScrollView>
          {onPrev && <NextUnitLoader side={-1} />}
          {onNext && <NextUnitLoader side={1} />}
        </Animated.View>
        {(project || !isItemMissing(search)) && (
          <ReserveUnitCard isLoading={booking.isBooking} disabled={!project} onPress={onBookPressed} />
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
    </CallTrackingProvider>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.WHITE },
  page: { flex: 1 },
  content: { paddingBottom: getSize(360, 100).height },
  coming: { ...StyleSheet.absoluteFill, backgroundColor: colors.GRAY_01 },
  main: { gap: 4, padding: 16 },
});
