import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { BottomContainer } from '@/app/components';
import { MAX_UPLOAD_IMAGE_SIZE } from '@/app/state';
import { strings } from '@/app/texts';
import { type Album, type AlbumItem, type MediaKind, photos } from '@/platform/photos';
import { colors, layout, TarvikButton, TarvikText, TopAppBar } from '@/ui-kit';
import { formatAlbumTitle } from './AlbumView';
import { ImageView } from './ImageView';
import { PickerGrid } from './PickerGrid';
import { VideoView } from './VideoView';

interface AlbumMediaProps {
  kind: MediaKind;
  album: Album;
  goBack: () => void;
  onSelect: (items: AlbumItem[]) => void;
}

const getUri = ({ image }: AlbumItem) => image.uri;

export function AlbumMedia({ kind, album, goBack, onSelect }: AlbumMediaProps) {
  const [selected, setSelected] = useState<AlbumItem[]>([]);
  const { data, isLoading } = useQuery({
    queryKey: ['getAlbumMedia', album.id, kind],
    queryFn: () => photos.getAlbumMedia(album.id, kind, album.count),
    networkMode: 'always',
  });
  const getPosition = (item: AlbumItem) => selected.map(getUri).indexOf(getUri(item)) + 1;

  function toggle(item: AlbumItem) {
    if (getPosition(item))
      setSelected(selected.filter((selectedItem) => getUri(selectedItem) !== getUri(item)));
    else if (selected.length < MAX_UPLOAD_IMAGE_SIZE) setSelected([...selected, item]);
  }

  return (
    <>
      <TopAppBar text={formatAlbumTitle(album)} goBack={goBack} />
      <PickerGrid
        items={data}
        isLoading={isLoading}
        columns={4}
        getItemKey={getUri}
        extraData={selected}
        renderCell={(item) =>
          kind === 'video' ? (
            <VideoView item={item} onPress={() => onSelect([item])} />
          ) : (
            <ImageView item={item} selectionNumber={getPosition(item)} onPress={() => toggle(item)} />
          )
        }
      />
      <BottomContainer>
        <TarvikText type="body-3" color={colors.GRAY_05} customStyle={layout.flex1}>
          {kind === 'photo' ? strings('max_images_attachment') : ''}
        </TarvikText>
        <TarvikButton
          title={strings('attach')}
          disabled={!selected.length}
          onPress={() => onSelect(selected)}
          containerStyle={{ paddingHorizontal: 24 }}
        />
      </BottomContainer>
    </>
  );
}
