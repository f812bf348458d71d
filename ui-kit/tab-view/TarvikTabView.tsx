import { type ReactElement, type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Unlocked } from '../base';
import { Pager } from './Pager';
import { ShownTab, useIsShownTab } from './shownTab';
import { TabBar } from './TabBar';

export interface TabViewHandle {
  /** Shows a tab without reporting it. */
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
  const isShown = useIsShownTab();

  useImperativeHandle(ref, () => ({
    jumpToIndex(next) {
      if (items[next]) setIndex(next);
    },
  }));

  const titles = items.map(({ title }) => title);
  function moveTo(next: number) {
    if (next === index) return;
    setIndex(next);
    onRouteChange?.(next);
  }

  return (
    <View style={styles.view}>
      <Unlocked>
        <TabBar
          titles={titles}
          index={index}
          onPress={moveTo}
          background={background}
          scrollEnabled={scrollEnabled}
        />
      </Unlocked>
      <Pager
        titles={titles}
        pages={items.map(({ title, component }, position) => (
          <ShownTab key={title} value={isShown && position === index}>
            {component}
          </ShownTab>
        ))}
        index={index}
        onSwipe={moveTo}
        swipeEnabled={swipeEnabled}
      />
    </View>
  );
}

const styles = StyleSheet.create({ view: { flex: 1 } });
