import { type ReactNode, type Ref, useEffect, useRef } from 'react';
import { type ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { onHardwareBack } from '@/platform/back';
import { markScreenChanged, TarvikText, underline } from '../base';
import { TarvikButton } from '../buttons';
import { useIsCurrentScreen } from '../handle';
import { ProgressBar } from '../progress';
import { colors, getSize, step } from '../theme';
import { useToastObstacle } from '../toasts';
import { FormBody } from './FormBody';
import { TopAppBar } from './TopAppBar';

interface FormLayoutProps {
  children?: ReactNode;
  progress: { currentPage: number; totalPages: number };
  headerText?: string;
  /** In place of the header with its text. */
  appBar?: ReactNode;
  nextText?: string;
  backText?: string;
  onNext?: () => void;
  onPrev?: () => void;
  /** Dims the back link, which goes on working: a form can be left while it is being sent. */
  isScreenLoading?: boolean;
  /** What the fields hold is on its way: they take no change. */
  isSending?: boolean;
  hasErrors?: boolean;
  disableNext?: boolean;
  disablePrev?: boolean;
  /** The content fills the free height and scrolls by itself. */
  frameLayout?: boolean;
  scrollViewRef?: Ref<ScrollView>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

// The back key belongs to the form, but only while its screen is the one on top.
function useBackKey(goBack: () => void) {
  const isCurrentScreen = useIsCurrentScreen();
  const latest = useRef({ goBack, isCurrentScreen });
  latest.current = { goBack, isCurrentScreen };

  useEffect(
    () =>
      onHardwareBack(() => {
        if (!latest.current.isCurrentScreen()) return false;
        latest.current.goBack();
        return true;
      }),
    [],
  );
}

export function FormLayout({
  children,
  progress,
  headerText,
  appBar,
  nextText,
  backText,
  onNext,
  onPrev,
  isScreenLoading,
  isSending,
  hasErrors,
  disableNext,
  disablePrev,
  frameLayout,
  scrollViewRef,
  contentContainerStyle,
}: FormLayoutProps) {
  const goBack = () => onPrev?.();
  useBackKey(goBack);
  const place = useToastObstacle();
  // biome-ignore lint/correctness/useExhaustiveDependencies: they tell one step from another
  useEffect(markScreenChanged, [headerText, progress.currentPage]);

  const bar = (
    <>
      <ProgressBar
        progress={{ value: progress.currentPage, maxValue: progress.totalPages }}
        background="gray"
      />
      <View ref={place} style={styles.bottom}>
        <TarvikText
          fontWeight="regular"
          pressableColor={colors.GRAY_07}
          disabled={isScreenLoading || disablePrev}
          onPress={goBack}
          customStyle={styles.back}
        >
          {backText}
        </TarvikText>
        <TarvikButton
          title={nextText}
          loading={isScreenLoading}
          disabled={isScreenLoading || !onNext || hasErrors || disableNext}
          onPress={onNext}
          containerStyle={styles.next}
        />
      </View>
    </>
  );

  return (
    <View style={styles.page}>
      {appBar ?? <TopAppBar text={headerText} goBack={goBack} />}
      <FormBody
        scrollViewRef={scrollViewRef}
        fixed={frameLayout}
        isSending={isSending}
        contentContainerStyle={contentContainerStyle}
        bar={bar}
      >
        {children}
      </FormBody>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.GRAY_01, flex: 1 },
  bottom: {
    alignItems: 'center',
    backgroundColor: colors.WHITE,
    borderColor: colors.GRAY_02,
    borderTopWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: step(3),
    paddingVertical: step(1),
    minHeight: getSize(360, 60).height,
  },
  back: underline(colors.GRAY_07),
  next: { paddingHorizontal: step(7) },
});
