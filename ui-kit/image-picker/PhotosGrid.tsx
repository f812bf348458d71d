import { useEffect, useState } from 'react';
import { type Album, type AlbumItem, photos } from '@/platform/photos';
import { PictureGrid } from './PictureGrid';
import { PictureTile } from './PictureTile';

interface PhotosGridProps {
  album: Album;
  onSelectPhoto: (path: string) => void;
}

export function PhotosGrid({ album, onSelectPhoto }: PhotosGridProps) {
  const [items, setItems] = useState<AlbumItem[]>();

  useEffect(() => {
    photos.getAlbumMedia(album.id, 'photo', album.count).then(setItems, () => undefined);
  }, [album]);

  return (
    <PictureGrid
      items={items}
      getKey={(photo) => photo.image.uri}
      renderPicture={(photo) => (
        <PictureTile
          uri={photo.image.uri}
          label={album.title}
          onPress={() => onSelectPhoto(photo.image.uri)}
        />
      )}
    />
  );
}
