import Building2 from 'lucide-react-native/icons/building-2';
import Search from 'lucide-react-native/icons/search';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RealEstatesProject } from '@/app/api/projects';
import { AnimatedFlatList, AppLayout, bottomTabsSize, useDelayedTrue } from '@/app/components';
import { EmptyStateNotice, LoadingOrError, toRequestState } from '@/app/components/lists';
import { MapIcon, useExpandButtonOnScroll } from '@/app/components/map';
import { useBackHandler } from '@/app/core/navigation';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { useFetchProjects } from '@/app/screens/Search';
import { openGlobalModal, removeBookableProjectsFilter, switchMapModeAndResetSearch } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, getSize, ProgressBar, TarvikButton, TopAppBar } from '@/ui-kit';
import { ProjectCard } from './ProjectCard';

const keyOf = ({ id }: RealEstatesProject) => String(id);
const renderProject = ({ item }: { item: RealEstatesProject }) => <ProjectCard project={item} />;

function SearchButton() {
  const dispatch = useAppDispatch();
  return (
    <TarvikButton
      type="outline"
      color="assistant"
      icon={Search}
      iconSize={18}
      title={strings('search')}
      onPress={() => dispatch(openGlobalModal({ type: 'search' }))}
    />
  );
}

/** Lists the projects of the whole city, not only those in the visible part of the map. */
export function BookableProjectsScreen() {
  const dispatch = useAppDispatch();
  const search = useFetchProjects('list');
  const isSlow = useDelayedTrue(search.isFetching);
  const { isWide, handlers } = useExpandButtonOnScroll();
  const mapMode = useAppSelector((state) => state.filter.mapMode);
  const isForSale = mapMode === 'for_sale' || mapMode === 'projects';
  // Switches to homes for sale if a link has opened this screen in a map mode without projects, such as daily
  // rentals.
  useEffect(() => {
    if (!isForSale) dispatch(switchMapModeAndResetSearch('for_sale'));
  }, [isForSale, dispatch]);
  useBackHandler(useCallback(() => dispatch(removeBookableProjectsFilter()), [dispatch]));

  return (
    <AppLayout
      backgroundColor={colors.GRAY_01}
      customHeader={<TopAppBar text={strings('real_estate_projects')} right={<SearchButton />} />}
    >
      <AnimatedFlatList
        data={search.data ?? []}
        renderItem={renderProject}
        keyExtractor={keyOf}
        scrollEventThrottle={16}
        {...handlers}
        contentContainerStyle={styles.rows}
        ListEmptyComponent={
          <LoadingOrError
            request={toRequestState(search, 'projects_not_loaded')}
            empty={<EmptyStateNotice icon={Building2} title={strings('no_result_found')} />}
          />
        }
      />
      <View style={styles.map} pointerEvents="box-none">
        <MapIcon iconSize={30} isExpanded={isWide} />
      </View>
      {isSlow && (
        <View style={styles.progress}>
          <ProgressBar indeterminate />
        </View>
      )}
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  rows: { paddingTop: 8, paddingBottom: bottomTabsSize.height + 8 },
  map: { position: 'absolute', bottom: getSize(100, 1).width, start: 10, zIndex: 2 },
  progress: { position: 'absolute', start: 0, end: 0, bottom: bottomTabsSize.height },
});
