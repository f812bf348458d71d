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
    let isShown = true;
    setItems(undefined);
    photos.getAlbumMedia(album.id, 'photo', album.count).then(
      (found) => isShown && setItems(found),
      () => undefined,
    );
    return () => {
      isShown = false;
    };
  }, [album]);

  return (
    <PictureGrid
      items={items}
      keyOf={(photo) => photo.image.uri}
      draw={(photo) => (
        <PictureTile
          uri={photo.image.uri}
          label={album.title}
          onPress={() => onSelectPhoto(photo.image.uri)}
        />
      )}
    />
  );
}
