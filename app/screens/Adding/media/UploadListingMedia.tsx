import { useCallback, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type DraftMediaItem, moveImage } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, ReorderFrame, TarvikText } from '@/ui-kit';
import { useDraft, useDraftValue } from '../useDraft';
import { AddedImage } from './AddedImage';
import { AddedVideo } from './AddedVideo';
import { DraftPhoto } from './DraftPhoto';
import { FirstMediaButtons } from './FirstMediaButtons';
import { MediaPickerModal } from './picker/MediaPickerModal';
import { UploadAdditionalMediaButtons } from './UploadAdditionalMediaButtons';
import { type SetImageGeoLocation, useMediaSources } from './useMediaSources';

const keyOf = ({ id, name, localPath }: DraftMediaItem) => id ?? name ?? localPath ?? '';

/** Photos, captions and video of the draft; it scrolls by itself. */
export function UploadListingMedia({ setImageGeoLocation }: { setImageGeoLocation?: SetImageGeoLocation }) {
  const { change } = useDraft();
  const imgs = useDraftValue((draft) => draft.imgs);
  const captions = useDraftValue((draft) => draft.imgs_desc);
  const videos = useDraftValue((draft) => draft.videos);
  const { actions, picker } = useMediaSources(setImageGeoLocation);
  const list = useRef<ScrollView>(null);
  const tops = useRef<number[]>([]);
  const moved = useRef<number>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: they say when there is more to scroll to
  useEffect(() => {
    const flashes = [1000, 2000].map((delay) =>
      setTimeout(() => list.current?.flashScrollIndicators(), delay),
    );
    return () => flashes.forEach(clearTimeout);
  }, [imgs.length, videos.length]);

  const move = useCallback(
    (from: number, to: number) => {
      moved.current = to;
      change(moveImage({ from, to }));
    },
    [change],
  );
  // The page goes along with what has moved. All tiles are of one height: it lies where another lay.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the photos have changed their places now
  useEffect(() => {
    if (moved.current === undefined) return;
    list.current?.scrollTo({ y: Math.max(0, (tops.current[moved.current] ?? 0) - MARGIN) });
    moved.current = undefined;
  }, [imgs]);
  const makeCover = useCallback((order: number) => move(order, 0), [move]);

  const isEmpty = !imgs.length && !videos.length;
  return (
    <ReorderFrame
      keys={imgs.map(keyOf)}
      draw={(order) => <DraftPhoto img={imgs[order] ?? {}} />}
      onMove={move}
      style={styles.whole}
    >
      {!isEmpty && (
        <View style={styles.bar}>
          <TarvikText type="subtitle-3" isHeading>
            {strings('attachments')}
          </TarvikText>
          <UploadAdditionalMediaButtons {...actions} />
        </View>
      )}
      <ScrollView
        ref={list}
        keyboardShouldPersistTaps="handled"
        style={styles.whole}
        contentContainerStyle={styles.list}
      >
        {isEmpty && <FirstMediaButtons {...actions} />}
        {imgs.map((img, order) => (
          <View
            key={keyOf(img)}
            onLayout={({ nativeEvent }) => {
              tops.current[order] = nativeEvent.layout.y;
            }}
          >
            <AddedImage img={img} order={order} desc={captions[order] ?? ''} onMakeCover={makeCover} />
          </View>
        ))}
        {videos.map((video) => (
          <AddedVideo key={keyOf(video)} video={video} />
        ))}
      </ScrollView>
      <MediaPickerModal {...picker} />
    </ReorderFrame>
  );
}

const MARGIN = 16;

const styles = StyleSheet.create({
  whole: { flex: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: MARGIN,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: colors.GRAY_02,
    backgroundColor: colors.WHITE,
  },
  list: { gap: 12, padding: MARGIN },
});
