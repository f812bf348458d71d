import Building2 from 'lucide-react-native/icons/building-2';
import Search from 'lucide-react-native/icons/search';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RealEstatesProject } from '@/app/api/projects';
import { AnimatedFlatList, AppLayout, bottomTabsSize, useLasting } from '@/app/components';
import { ListNotice, NotLoaded, toRequestState } from '@/app/components/lists';
import { MapIcon, useWideButton } from '@/app/components/map';
import { useBackHandler } from '@/app/core/navigation';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { useFetchProjects } from '@/app/screens/Search';
import { enterMapMode, openGlobalModal, removeBookableProjectsFilter } from '@/app/state';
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

/** The projects of the whole city, whatever part of it the map shows. */
export function BookableProjectsScreen() {
  const dispatch = useAppDispatch();
  const search = useFetchProjects('list');
  const isSlow = useLasting(search.isFetching);
  const { isWide, handlers } = useWideButton();
  const mapMode = useAppSelector((state) => state.filter.mapMode);
  const isForSale = mapMode === 'for_sale' || mapMode === 'projects';
  // A link leads here from every mode, and only homes for sale have projects.
  useEffect(() => {
    if (!isForSale) dispatch(enterMapMode('for_sale'));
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
          <NotLoaded
            request={toRequestState(search, 'projects_not_loaded')}
            empty={<ListNotice icon={Building2} title={strings('no_result_found')} />}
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
