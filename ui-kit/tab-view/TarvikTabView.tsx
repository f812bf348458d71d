import { type ReactElement, type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IgnoreFieldLock } from '../base';
import { Pager } from './Pager';
import { TabBar } from './TabBar';
import { TabVisibilityContext, useIsTabVisible } from './tabVisibility';

export interface TabViewHandle {
  /** Shows a tab without calling `onRouteChange`. */
  jumpToIndex(index: number): void;
}

interface TarvikTabViewProps {
  ref?: Ref<TabViewHandle>;
  items: readonly { title: string; component: ReactElement }[];
  background?: string;
  /** Lets the tab bar scroll sideways. */
  scrollEnabled?: boolean;
  swipeEnabled?: boolean;
  onRouteChange?: (index: number) => void;
}

export function TarvikTabView({
  ref,
  items,
  background,
  scrollEnabled,
  swipeEnabled,
  onRouteChange,
}: TarvikTabViewProps) {
  const [index, setIndex] = useState(0);
  const isTabViewVisible = useIsTabVisible();

  useImperativeHandle(ref, () => ({
    jumpToIndex(next) {
      if (items[next]) setIndex(next);
    },
  }));

  const titles = items.map(({ title }) => title);
  function changeTab(next: number) {
    if (next === index) return;
    setIndex(next);
    onRouteChange?.(next);
  }

  return (
    <View style={styles.view}>
      <IgnoreFieldLock>
        <TabBar
          titles={titles}
          index={index}
          onPress={changeTab}
          background={background}
          scrollEnabled={scrollEnabled}
        />
      </IgnoreFieldLock>
      <Pager
        titles={titles}
        pages={items.map(({ title, component }, position) => (
          <TabVisibilityContext key={title} value={isTabViewVisible && position === index}>
            {component}
          </TabVisibilityContext>
        ))}
        index={index}
        onSwipe={changeTab}
        swipeEnabled={swipeEnabled}
      />
    </View>
  );
}

const styles = StyleSheet.create({ view: { flex: 1 } });
