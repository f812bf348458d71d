import { useQuery } from '@tanstack/react-query';
import { strings } from '@/app/texts';
import { type Album, type MediaKind, photos } from '@/platform/photos';
import { TopAppBar } from '@/ui-kit';
import { AlbumView } from './AlbumView';
import { PickerGrid } from './PickerGrid';

interface AlbumsProps {
  kind: MediaKind;
  goBack: () => void;
  onChoose: (album: Album) => void;
}

export function Albums({ kind, goBack, onChoose }: AlbumsProps) {
  const { data, isLoading } = useQuery({
    queryKey: ['getDeviceAlbums', kind],
    queryFn: () => photos.getAlbums(kind),
    networkMode: 'always',
  });
  return (
    <>
      <TopAppBar text={strings('albums')} goBack={goBack} />
      <PickerGrid
        items={data}
        isLoading={isLoading}
        columns={2}
        getItemKey={({ id }) => id}
        renderCell={(album) => <AlbumView album={album} onPress={() => onChoose(album)} />}
      />
    </>
  );
}
