import { useEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLayout, FullWidthImage } from '@/app/components';
import { openUrl } from '@/app/core/helpers';
import { useAppRoute } from '@/app/core/navigation';
import { getTourUrl } from '@/app/domain';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, List, type TabViewHandle, TarvikTabView } from '@/ui-kit';
import type { ProjectMedia } from '../operations';
import { ProjectVideo } from '../parts/ProjectVideo';
import { getProjectFileUrl, getProjectPictureUrl, getProjectTitle } from '../projectTexts';
import type { GalleryProject } from './types';

const keyByIndex = (_: unknown, index: number) => String(index);

const Images = ({ names }: { names: string[] }) => (
  <List
    data={names}
    keyExtractor={keyByIndex}
    renderItem={({ item, index }) => (
      <FullWidthImage key={item} position={index + 1} source={getProjectPictureUrl(item)} disableRounded />
    )}
  />
);

const Videos = ({ videos }: { videos: ProjectMedia[] }) => (
  <List
    data={videos}
    keyExtractor={keyByIndex}
    renderItem={({ item, index }) => (
      <View style={styles.item}>
        <ProjectVideo key={index} video={item} />
      </View>
    )}
  />
);

const Tours = ({ tours }: { tours: ProjectMedia[] }) => (
  <List
    data={tours}
    keyExtractor={keyByIndex}
    renderItem={({ item: { title, link, thumbnail } }) => {
      const picture = getProjectFileUrl(thumbnail ?? '');
      return (
        <BaseTarvikPressable
          accessibilityRole="button"
          accessibilityLabel={title || strings('virtual_tour')}
          onPress={() => openUrl(getTourUrl(link))}
        >
          {/* With `preview`, a tour without a picture shows a placeholder, and can still be pressed. */}
          <FullWidthImage key={thumbnail} source={picture} preview={picture} disableRounded />
        </BaseTarvikPressable>
      );
    }}
  />
);

function buildTabs({ imgs, preview_video: videos, virtual_tour: tours }: GalleryProject) {
  return [
    { kind: 'images', title: strings('images'), component: <Images names={imgs ?? []} /> },
    ...(videos?.[0]?.link
      ? [{ kind: 'videos', title: strings('videos'), component: <Videos videos={videos} /> }]
      : []),
    ...(tours?.[0]?.link
      ? [{ kind: 'virtual_tour', title: strings('virtual_tour'), component: <Tours tours={tours} /> }]
      : []),
  ];
}

export function BookableProjectGalleryScreen() {
  const { project, tabType } = useAppRoute<'BookableProjectGalleryScreen'>().params;
  const tabs = useMemo(() => buildTabs(project), [project]);
  const view = useRef<TabViewHandle>(null);

  useEffect(() => {
    view.current?.jumpToIndex(tabs.findIndex(({ kind }) => kind === tabType));
  }, [tabs, tabType]);

  return (
    <AppLayout headerText={getProjectTitle(project)} backgroundColor={colors.GRAY_01} hideShadow>
      <TarvikTabView ref={view} items={tabs} background="white" />
    </AppLayout>
  );
}

const styles = StyleSheet.create({ item: { marginBottom: 8 } });
