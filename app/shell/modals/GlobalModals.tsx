import { type ComponentType, type ReactNode, useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { shallowEqual } from 'react-redux';
import { deviceInfo } from '@/app/core/config';
import { captureException } from '@/app/core/crashReporting';
import {
  type GlobalModalType,
  LeadOn,
  type ModalFrame,
  useAppRoute,
  useCloseOnNavigation,
} from '@/app/core/navigation';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { closeModalOver, districtName, modalOver, useCloseModal } from '@/app/state';
import { strings } from '@/app/texts';
import { restartApp } from '@/platform/restart';
import { BottomDrawer, getSize, showDialog, toast } from '@/ui-kit';
import { isGone } from '../navigation/isGone';
import { globalModals } from './modals';

const loaded = new Map<GlobalModalType, ComponentType<object>>();

function useContent(type: GlobalModalType, pageKey: string) {
  const dispatch = useAppDispatch();
  const [, setArrived] = useState<GlobalModalType>();

  useEffect(() => {
    if (loaded.has(type)) return undefined;
    let isWanted = true;
    globalModals[type].load().then(
      (content) => {
        loaded.set(type, content as ComponentType<object>);
        if (isWanted) setArrived(type);
      },
      async (error) => {
        captureException(error);
        const isOutdated = await isGone(error);
        if (!isWanted) return;
        dispatch(closeModalOver(pageKey));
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
      isWanted = false;
    };
  }, [type, pageKey, dispatch]);

  return loaded.get(type);
}

/** The way from the drawer to a page. */
function Door({ children }: { children: ReactNode }) {
  const closeModal = useCloseModal();
  const leadOn = useCallback(<Result,>(go: () => Result) => (closeModal() ? go() : undefined), [closeModal]);
  return <LeadOn value={leadOn}>{children}</LeadOn>;
}

/** Stands in every screen and draws the global modal that was opened over it. */
export function GlobalModals() {
  const { key } = useAppRoute();
  const modal = useAppSelector((state) => modalOver(state, key), shallowEqual);
  return modal ? <OpenModal pageKey={key} type={modal.type} params={modal.params} /> : null;
}

interface OpenModalProps {
  pageKey: string;
  type: GlobalModalType;
  params: object;
}

function OpenModal({ pageKey, type, params }: OpenModalProps) {
  const dispatch = useAppDispatch();
  const district = useAppSelector(districtName);
  const hasCategory = useAppSelector((state) => state.filter.category >= 1);
  const Content = useContent(type, pageKey);
  const { title, hideBackButton, contentHeight, fillsDrawer, noDrawer }: ModalFrame = globalModals[type];

  const close = () => dispatch(closeModalOver(pageKey));
  useCloseOnNavigation(close, { holdsText: true });
  // The screen may be gone, and its modal with it.
  useEffect(
    () => () => {
      dispatch(closeModalOver(pageKey));
    },
    [pageKey, dispatch],
  );

  if (!Content) return null;
  const content = (
    <Door key={type}>
      <Content {...params} />
    </Door>
  );
  if (noDrawer) return content;

  const isSearch = type === 'search';
  return (
    <BottomDrawer
      visible
      title={title ? strings(title) : district}
      hideBackButton={hideBackButton}
      sheetContainerStyle={isSearch ? { height: deviceInfo.height - (hasCategory ? 0 : 200) } : undefined}
      onDismiss={close}
      scrollViewProps={fillsDrawer ? filling : undefined}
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

const filling = { scrollEnabled: false, style: styles.grown, contentContainerStyle: styles.filled };
