import { memo, useCallback, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type DraftMediaItem, makeCover } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import { useListingDraftAccessor, useListingDraftValue } from '../useListingDraft';
import { AddedImage } from './AddedImage';
import { AddedVideo } from './AddedVideo';
import { FirstMediaButtons } from './FirstMediaButtons';
import { MediaPickerModal } from './picker/MediaPickerModal';
import { UploadAdditionalMediaButtons } from './UploadAdditionalMediaButtons';
import {
  type SetImageGeoLocation,
  useAddMediaActionsAndResumeUploads,
} from './useAddMediaActionsAndResumeUploads';

const getMediaKey = ({ id, name, localPath }: DraftMediaItem) => id ?? name ?? localPath ?? '';

/** Editor for the draft's photos, captions, and video. Contains its own scroll view. */
export const UploadListingMedia = memo(function UploadListingMedia({
  setImageGeoLocation,
}: {
  setImageGeoLocation?: SetImageGeoLocation;
}) {
  const { change } = useListingDraftAccessor();
  const imgs = useListingDraftValue((draft) => draft.imgs);
  const captions = useListingDraftValue((draft) => draft.imgs_desc);
  const videos = useListingDraftValue((draft) => draft.videos);
  const { actions, picker } = useAddMediaActionsAndResumeUploads(setImageGeoLocation);
  const list = useRef<ScrollView>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when photos or videos are added or removed
  useEffect(() => {
    const timers = [1000, 2000].map((delay) =>
      setTimeout(() => list.current?.flashScrollIndicators(), delay),
    );
    return () => timers.forEach(clearTimeout);
  }, [imgs.length, videos.length]);

  const onMakeCover = useCallback(
    (order: number) => {
      change(makeCover({ order }));
      list.current?.scrollTo({ y: 0 });
    },
    [change],
  );

  const isEmpty = !imgs.length && !videos.length;
  return (
    <View style={styles.whole}>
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
          <AddedImage
            key={getMediaKey(img)}
            img={img}
            order={order}
            desc={captions[order] ?? ''}
            onMakeCover={onMakeCover}
          />
        ))}
        {videos.map((video) => (
          <AddedVideo key={getMediaKey(video)} video={video} />
        ))}
      </ScrollView>
      <MediaPickerModal {...picker} />
    </View>
  );
});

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
