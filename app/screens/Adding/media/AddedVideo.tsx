import { View } from 'react-native';
import { ListingVideo } from '@/app/screens/Listing';
import type { DraftMediaItem } from '@/app/state';
import { strings } from '@/app/texts';
import { getSize, Loader } from '@/ui-kit';
import { useListingDraftAccessor } from '../useListingDraft';
import { removeVideoAndCancelUpload } from './addMedia';
import { DeleteMediaButton } from './DeleteMediaButton';
import { mediaTileStyles } from './mediaTileStyles';
import { UploadProgress } from './UploadProgress';

const { height } = getSize(336, 200);

export function AddedVideo({ video }: { video: DraftMediaItem }) {
  const draft = useListingDraftAccessor();
  const { name: uri, localPath, thumbnail, isUploading } = video;
  return (
    <View style={mediaTileStyles.tile}>
      <View style={isUploading && mediaTileStyles.sending}>
        <ListingVideo
          video={{ uri, localPath, thumbnail }}
          height={height}
          containerStyle={{ width: '100%' }}
        />
        {isUploading && <Loader overlay />}
      </View>
      <DeleteMediaButton label={strings('delete_video')} onPress={() => removeVideoAndCancelUpload(draft)} />
      <UploadProgress path={localPath} />
    </View>
  );
}
