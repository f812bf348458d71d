import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { type DraftMediaItem, deleteImage, updateImageDesc } from '@/app/state';
import { strings } from '@/app/texts';
import { spacing, TarvikTextInput } from '@/ui-kit';
import { useListingDraftAccessor } from '../useListingDraft';
import { CoverBadge } from './CoverBadge';
import { DeleteMediaButton } from './DeleteMediaButton';
import { DraftPhoto } from './DraftPhoto';
import { mediaTileStyles } from './mediaTileStyles';
import { UploadProgress } from './UploadProgress';

const MAX_CAPTION_LENGTH = 35;

interface AddedImageProps {
  img: DraftMediaItem;
  order: number;
  desc: string;
  onMakeCover: (order: number) => void;
}

export const AddedImage = memo(function AddedImage({ img, order, desc, onMakeCover }: AddedImageProps) {
  const { change } = useListingDraftAccessor();
  const position = order + 1;
  return (
    <View style={mediaTileStyles.tile}>
      <TarvikTextInput
        placeholder={strings('enter_caption_here')}
        accessibilityLabel={`${strings('enter_caption_here')} ${position}`}
        maxLength={MAX_CAPTION_LENGTH}
        value={desc}
        onChangeText={(text) => change(updateImageDesc({ order, text }))}
        containerStyle={spacing.m2}
      />
      <View style={mediaTileStyles.media}>
        <View style={[StyleSheet.absoluteFill, img.isUploading && mediaTileStyles.sending]}>
          <DraftPhoto img={img} />
        </View>
        <CoverBadge isCover={order === 0} onPress={() => onMakeCover(order)} />
        {!img.isUploading && (
          <DeleteMediaButton
            label={`${strings('delete_image')} ${position}`}
            onPress={() => change(deleteImage({ img }))}
          />
        )}
      </View>
      {img.isUploading && <UploadProgress path={img.localPath} />}
    </View>
  );
});
