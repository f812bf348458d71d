import { type ComponentType, useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { logScreen } from '@/app/core/analytics';
import { deviceInfo } from '@/app/core/config';
import type { GlobalModalType, ModalFrame } from '@/app/core/navigation';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { closeGlobalModal } from '@/app/state';
import { strings } from '@/app/texts';
import { BottomDrawer, getSize, toast } from '@/ui-kit';
import { globalModals } from './modals';

function useContent(type: GlobalModalType, isOpen: boolean) {
  const dispatch = useAppDispatch();
  const [loaded, setLoaded] = useState<Partial<Record<GlobalModalType, ComponentType<object>>>>({});

  useEffect(() => {
    if (!isOpen || loaded[type]) return;
    globalModals[type].load().then(
      (content) => setLoaded((others) => ({ ...others, [type]: content })),
      () => {
        dispatch(closeGlobalModal());
        toast({ type: 'error', body: strings('network_error') });
      },
    );
  }, [type, isOpen, loaded, dispatch]);

  return loaded[type];
}

export function GlobalModals() {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector((state) => state.general.isGlobalModalOpen);
  const type = useAppSelector((state) => state.general.globalModalType);
  const params = useAppSelector((state) => state.general.globalModalParams);
  const district = useAppSelector((state) => state.filter.district);
  const hasCategory = useAppSelector((state) => state.filter.category >= 1);
  const Content = useContent(type, isOpen);
  const { title, hideBackButton, contentHeight, fillsDrawer, noDrawer }: ModalFrame = globalModals[type];

  useEffect(() => {
    const name = globalModals[type].trackedAs;
    if (name) logScreen(name, 'GlobalModal');
  }, [type]);

  if (!isOpen || !Content) return null;
  if (noDrawer) return <Content {...params} />;

  const isSearch = type === 'search';
  return (
    <BottomDrawer
      visible
      title={title ? strings(title) : district}
      hideBackButton={hideBackButton}
      sheetContainerStyle={isSearch ? { height: deviceInfo.height - (hasCategory ? 0 : 200) } : undefined}
      onDismiss={() => dispatch(closeGlobalModal())}
      scrollViewProps={fillsDrawer ? filling : undefined}
    >
      {fillsDrawer ? (
        <Content {...params} />
      ) : (
        <ScrollView
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          style={contentHeight ? undefined : getSize(360, 500)}
        >
          <Content {...params} />
        </ScrollView>
      )}
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({ grown: { flexGrow: 1 }, filled: { flex: 1 } });

const filling = { scrollEnabled: false, style: styles.grown, contentContainerStyle: styles.filled };
