import { View } from 'react-native';
import { ListingVideo } from '@/app/screens/Listing';
import type { DraftMediaItem } from '@/app/state';
import { strings } from '@/app/texts';
import { getSize, Loader } from '@/ui-kit';
import { useDraft } from '../useDraft';
import { removeVideo } from './addMedia';
import { DeleteButton } from './DeleteButton';
import { tileStyles } from './tileStyles';
import { UploadProgress } from './UploadProgress';

const { height } = getSize(336, 200);

export function AddedVideo({ video }: { video: DraftMediaItem }) {
  const draft = useDraft();
  const { name: uri, localPath, thumbnail, isUploading } = video;
  return (
    <View style={tileStyles.tile}>
      <View style={isUploading && tileStyles.sending}>
        <ListingVideo
          video={{ uri, localPath, thumbnail }}
          height={height}
          containerStyle={{ width: '100%' }}
        />
        {isUploading && <Loader overlay />}
      </View>
      <DeleteButton label={strings('delete_video')} onPress={() => removeVideo(draft)} />
      <UploadProgress path={localPath} />
    </View>
  );
}
