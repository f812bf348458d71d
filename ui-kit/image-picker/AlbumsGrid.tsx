import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { permissions } from '@/platform/permissions';
import { type Album, photos } from '@/platform/photos';
import { TarvikText } from '../base';
import { assertPermissionGranted } from '../handle';
import { colors } from '../theme';
import { PictureGrid } from './PictureGrid';
import { PictureTile } from './PictureTile';

// Albums are read only once, because reading them also loads the first photo of each album. Not cached if the
// user has allowed only some photos, because the user may allow others next time.
let cachedAlbums: Album[] = [];

async function readAlbums(): Promise<Album[]> {
  const access = await permissions.requestPhotoLibrary();
  assertPermissionGranted('android.permission.READ_MEDIA_IMAGES', access);
  if (cachedAlbums.length > 0) return cachedAlbums;
  const albums = await photos.getAlbums('photo');
  if (access === 'granted') cachedAlbums = albums;
  return albums;
}

interface AlbumsGridProps {
  onSelectAlbum: (album: Album) => void;
  /** Called if the albums can't be read, for example without permission. */
  onFailure: () => void;
}

export function AlbumsGrid({ onSelectAlbum, onFailure }: AlbumsGridProps) {
  const [albums, setAlbums] = useState<Album[]>();
  const reportFailure = useEffectEvent(onFailure);

  useEffect(() => {
    let isMounted = true;
    readAlbums().then(
      (loadedAlbums) => isMounted && setAlbums(loadedAlbums),
      () => isMounted && reportFailure(),
    );
    return () => {
      isMounted = false;
    };
  }, []);

  return (
    <PictureGrid
      items={albums}
      getKey={(album) => album.id}
      renderPicture={(album) => {
        const label = `${album.title} (${album.count})`;
        return (
          <PictureTile uri={album.thumbnail?.image.uri} label={label} onPress={() => onSelectAlbum(album)}>
            <View style={styles.band}>
              <TarvikText color={colors.WHITE}>{label}</TarvikText>
            </View>
          </PictureTile>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  band: { backgroundColor: colors.BLACK, opacity: 0.6, padding: 8 },
});
