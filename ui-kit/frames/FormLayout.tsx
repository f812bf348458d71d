import { type ReactNode, type Ref, useEffect, useEffectEvent } from 'react';
import { type ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { onBackButton } from '@/platform/back';
import { ignoreDoubleTapAfterScreenChange, TarvikText, underline } from '../base';
import { TarvikButton } from '../buttons';
import { useGetIsCurrentScreen } from '../handle';
import { ProgressBar } from '../progress';
import { colors, getSize, step } from '../theme';
import { useToastObstacle } from '../toasts';
import { FormBody } from './FormBody';
import { TopAppBar } from './TopAppBar';

interface FormLayoutProps {
  children?: ReactNode;
  progress: { currentPage: number; totalPages: number };
  headerText?: string;
  /** Shown instead of the default header. `headerText` is then ignored. */
  appBar?: ReactNode;
  nextText?: string;
  backText?: string;
  onNext?: () => void;
  onPrev?: () => void;
  /**
   * Shows a spinner in the next button and dims the back link. The back link still works, so that users can
   * leave a form while it is being submitted.
   */
  isScreenLoading?: boolean;
  /** Locks the fields while the form is being submitted. */
  isSending?: boolean;
  hasErrors?: boolean;
  disableNext?: boolean;
  disablePrev?: boolean;
  /** If true, the children fill the free height and scroll by themselves. */
  frameLayout?: boolean;
  scrollViewRef?: Ref<ScrollView>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

// Calls `goBack` when the user presses the back button, but only while the form's screen is the current one.
function useBackKey(goBack: () => void) {
  const isCurrentScreen = useGetIsCurrentScreen();
  const handleBackKey = useEffectEvent(() => {
    if (!isCurrentScreen()) return false;
    goBack();
    return true;
  });
  useEffect(() => onBackButton(() => handleBackKey()), []);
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
  const obstacleRef = useToastObstacle();
  // biome-ignore lint/correctness/useExhaustiveDependencies: these values identify the form step
  useEffect(ignoreDoubleTapAfterScreenChange, [headerText, progress.currentPage]);

  const footer = (
    <>
      <ProgressBar
        progress={{ value: progress.currentPage, maxValue: progress.totalPages }}
        background="gray"
      />
      <View ref={obstacleRef} style={styles.bottom}>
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
        footer={footer}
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
