import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { permissions } from '@/platform/permissions';
import { type Album, photos } from '@/platform/photos';
import { TarvikText } from '../base';
import { checkPermission } from '../handle';
import { colors } from '../theme';
import { PictureGrid } from './PictureGrid';
import { PictureTile } from './PictureTile';

// Read once a run: every album costs a look at its first photo. Who has allowed some photos only may
// allow others at the next look.
let knownAlbums: Album[] = [];

async function readAlbums(): Promise<Album[]> {
  const access = await permissions.requestPhotoLibrary();
  checkPermission('android.permission.READ_MEDIA_IMAGES', access);
  if (knownAlbums.length > 0) return knownAlbums;
  const albums = await photos.getAlbums('photo');
  if (access === 'granted') knownAlbums = albums;
  return albums;
}

interface AlbumsGridProps {
  onSelectAlbum: (album: Album) => void;
  /** There are no albums to look at. */
  onFailure: () => void;
}

export function AlbumsGrid({ onSelectAlbum, onFailure }: AlbumsGridProps) {
  const [albums, setAlbums] = useState<Album[]>();
  const fail = useRef(onFailure);
  fail.current = onFailure;

  useEffect(() => {
    let isShown = true;
    readAlbums().then(
      (found) => isShown && setAlbums(found),
      () => isShown && fail.current(),
    );
    return () => {
      isShown = false;
    };
  }, []);

  return (
    <PictureGrid
      items={albums}
      keyOf={(album) => album.id}
      draw={(album) => {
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
