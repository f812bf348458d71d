import { type ComponentType, type ReactNode, useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { shallowEqual } from 'react-redux';
import { deviceInfo } from '@/app/core/config';
import { captureException } from '@/app/core/crashReporting';
import {
  type GlobalModalType,
  type ModalOptions,
  NavigationInterceptor,
  useAppRoute,
  useCloseOnLinkOrPushMessage,
} from '@/app/core/navigation';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { closeModalOver, districtName, selectModalOnScreen, useCloseModal } from '@/app/state';
import { strings } from '@/app/texts';
import { restartApp } from '@/platform/restart';
import { useWindowScale } from '@/platform/window';
import { BottomDrawer, getSize, showDialog, toast } from '@/ui-kit';
import { isScriptMissingAfterWebRelease } from '../navigation/isScriptMissingAfterWebRelease';
import { globalModals } from './modals';

const loaded = new Map<GlobalModalType, ComponentType<object>>();

function useContent(type: GlobalModalType, routeKey: string) {
  const dispatch = useAppDispatch();
  const [, setLoadedType] = useState<GlobalModalType>();

  useEffect(() => {
    if (loaded.has(type)) return undefined;
    let isMounted = true;
    globalModals[type].load().then(
      (content) => {
        loaded.set(type, content as ComponentType<object>);
        if (isMounted) setLoadedType(type);
      },
      async (error) => {
        captureException(error);
        const isOutdated = await isScriptMissingAfterWebRelease(error);
        if (!isMounted) return;
        dispatch(closeModalOver(routeKey));
        if (!isOutdated) return toast({ type: 'error', body: strings('network_error') });
        showDialog({
          message: strings('new_release'),
          cancelable: true,
          buttons: {
            neutral: { text: strings('cancel') },
            positive: { text: strings('retry'), onPress: restartApp },
          },
        });
      },
    );
    return () => {
      isMounted = false;
    };
  }, [type, routeKey, dispatch]);

  return loaded.get(type);
}

/** Closes the modal before a component inside the modal opens another screen. */
function CloseModalBeforeNavigation({ children }: { children: ReactNode }) {
  const closeModal = useCloseModal();
  const closeModalAndNavigate = useCallback(
    <Result,>(navigateAway: () => Result) => (closeModal() ? navigateAway() : undefined),
    [closeModal],
  );
  return <NavigationInterceptor value={closeModalAndNavigate}>{children}</NavigationInterceptor>;
}

/** Shows the modal that was opened on the current screen. Every screen contains this component. */
export function GlobalModals() {
  const { key } = useAppRoute();
  const modal = useAppSelector((state) => selectModalOnScreen(state, key), shallowEqual);
  return modal ? <OpenModal routeKey={key} type={modal.type} params={modal.params} /> : null;
}

interface OpenModalProps {
  routeKey: string;
  type: GlobalModalType;
  params: object;
}

function OpenModal({ routeKey, type, params }: OpenModalProps) {
  const dispatch = useAppDispatch();
  const district = useAppSelector(districtName);
  const hasCategory = useAppSelector((state) => state.filter.category >= 1);
  const windowScale = useWindowScale();
  const Content = useContent(type, routeKey);
  const { title, hideBackButton, contentHeight, fillsDrawer, noDrawer }: ModalOptions = globalModals[type];

  const close = () => dispatch(closeModalOver(routeKey));
  useCloseOnLinkOrPushMessage(close, { staysOpenWithUnsavedInput: true });
  // Close the modal when its screen unmounts.
  useEffect(
    () => () => {
      dispatch(closeModalOver(routeKey));
    },
    [routeKey, dispatch],
  );

  if (!Content) return null;
  const content = (
    <CloseModalBeforeNavigation key={type}>
      <Content {...params} />
    </CloseModalBeforeNavigation>
  );
  if (noDrawer) return content;

  const isSearch = type === 'search';
  // Height of the map that stays visible above the search. In a split screen, the search needs the whole
  // window.
  const uncoveredHeight = hasCategory ? 0 : Math.min(200 / windowScale, Math.max(0, deviceInfo.height - 400));
  return (
    <BottomDrawer
      visible
      title={title ? strings(title) : district}
      hideBackButton={hideBackButton}
      sheetContainerStyle={isSearch ? { height: deviceInfo.height - uncoveredHeight } : undefined}
      onDismiss={close}
      scrollViewProps={fillsDrawer ? fullHeightProps : undefined}
    >
      {fillsDrawer ? (
        content
      ) : (
        <ScrollView
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          style={contentHeight ? undefined : getSize(360, 500)}
        >
          {content}
        </ScrollView>
      )}
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({ grown: { flexGrow: 1 }, filled: { flex: 1 } });

const fullHeightProps = { scrollEnabled: false, style: styles.grown, contentContainerStyle: styles.filled };
