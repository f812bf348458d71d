import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppLayout } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { requestVideoPermissions } from '@/app/core/permissions';
import { strings } from '@/app/texts';
import { CameraRecorder, type CameraRecorderHandle } from '@/platform/camera';
import { colors, Loader, TarvikText } from '@/ui-kit';
import { replaceAndUploadDraftVideo } from '../media/addMedia';
import { useListingDraftAccessor } from '../useListingDraft';
import { useVideoRecording } from './useVideoRecording';

export function UploadFromCameraScreen() {
  const navigation = useAppNavigation();
  const draft = useListingDraftAccessor();
  const isFocused = useIsFocused();
  const camera = useRef<CameraRecorderHandle>(null);
  const [isAllowed, setIsAllowed] = useState(false);
  const [isReady, setIsReady] = useState(false);
  const { isRecording, seconds, toggle } = useVideoRecording(camera, (recording) => {
    replaceAndUploadDraftVideo(draft, recording);
    navigation.goBack();
  });

  const requestPermissions = useRef(async () => {
    const isGranted = await requestVideoPermissions();
    if (isGranted) setIsAllowed(true);
    else navigation.goBack();
  });
  useEffect(() => {
    requestPermissions.current();
  }, []);

  return (
    <AppLayout backgroundColor={colors.BLACK}>
      <View style={styles.whole}>
        {isAllowed && (
          <CameraRecorder
            ref={camera}
            active={isFocused}
            onReady={() => setIsReady(true)}
            style={StyleSheet.absoluteFill}
          />
        )}
        {isReady ? (
          <View style={styles.controls}>
            <TarvikText color={colors.WHITE}>{`${seconds} / 1:00`}</TarvikText>
            <Pressable
              role="button"
              aria-label={strings(isRecording ? 'stop_recording' : 'add_video_from_camera')}
              onPress={toggle}
              style={[styles.ring, isRecording && styles.recording]}
            >
              {isRecording && <View style={styles.dot} />}
            </Pressable>
          </View>
        ) : (
          <Loader overlay />
        )}
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  controls: { position: 'absolute', bottom: 40, start: 0, end: 0, alignItems: 'center', gap: 16 },
  ring: {
    width: 60,
    height: 60,
    borderRadius: 30,
    borderWidth: 4,
    borderColor: colors.WHITE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  recording: { borderColor: colors.RED_05 },
  dot: { width: 45, height: 45, borderRadius: 23, backgroundColor: colors.RED_05 },
});
