import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { type DraftMediaItem, deleteImage, updateImageDesc } from '@/app/state';
import { strings } from '@/app/texts';
import { ReorderHandle, TarvikTextInput } from '@/ui-kit';
import { useDraft } from '../useDraft';
import { CoverBadge } from './CoverBadge';
import { DeleteButton } from './DeleteButton';
import { DraftPhoto } from './DraftPhoto';
import { tileStyles } from './tileStyles';
import { UploadProgress } from './UploadProgress';

const LONGEST_CAPTION = 35;

interface AddedImageProps {
  img: DraftMediaItem;
  order: number;
  desc: string;
  onMakeCover: (order: number) => void;
}

export const AddedImage = memo(function AddedImage({ img, order, desc, onMakeCover }: AddedImageProps) {
  const { change } = useDraft();
  const place = order + 1;
  return (
    <View style={tileStyles.tile}>
      <View style={styles.caption}>
        <TarvikTextInput
          placeholder={strings('enter_caption_here')}
          accessibilityLabel={`${strings('enter_caption_here')} ${place}`}
          maxLength={LONGEST_CAPTION}
          value={desc}
          onChangeText={(text) => change(updateImageDesc({ order, text }))}
          containerStyle={styles.input}
        />
        <ReorderHandle position={order} label={strings('photo_order')} />
      </View>
      <View style={tileStyles.media}>
        <View style={[StyleSheet.absoluteFill, img.isUploading && tileStyles.sending]}>
          <DraftPhoto img={img} />
        </View>
        <CoverBadge isCover={order === 0} onPress={() => onMakeCover(order)} />
        {!img.isUploading && (
          <DeleteButton
            label={`${strings('delete_image')} ${place}`}
            onPress={() => change(deleteImage({ img }))}
          />
        )}
      </View>
      {img.isUploading && <UploadProgress path={img.localPath} />}
    </View>
  );
});

const styles = StyleSheet.create({
  caption: { flexDirection: 'row', alignItems: 'center', paddingStart: 8, paddingVertical: 8 },
  input: { flex: 1, marginBottom: 0 },
});
