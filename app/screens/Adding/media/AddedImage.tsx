import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { type DraftMediaItem, deleteImage, updateImageDesc } from '@/app/state';
import { strings } from '@/app/texts';
import { spacing, TarvikTextInput } from '@/ui-kit';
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
      <TarvikTextInput
        placeholder={strings('enter_caption_here')}
        accessibilityLabel={`${strings('enter_caption_here')} ${place}`}
        maxLength={LONGEST_CAPTION}
        value={desc}
        onChangeText={(text) => change(updateImageDesc({ order, text }))}
        containerStyle={spacing.m2}
      />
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
