import { memo, useState } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import home from '@/app/assets/home.png';
import { appConfig } from '@/app/core/config';
import { noop } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import { colors, rounded, spacing } from '@/ui-kit';
import { TarvikImage } from './TarvikImage';

interface FullWidthImageProps {
  source?: string | { uri?: string };
  /**
   * A small variant, seen until the picture is there. With it the place is kept, and a drawing
   * stays where no picture comes.
   */
  preview?: string;
  /** Its number among others, by which it is read aloud. */
  place?: number;
  /** Height divided by width. */
  ratio?: number;
  /** The picture's own size. */
  width?: number;
  height?: number;
  style?: StyleProp<ImageStyle>;
  disableRounded?: boolean;
}

// The ratio of a photo taken sideways, until its own is known.
const USUAL_RATIO = 3 / 4;

function readRatio(uri: string): Promise<number> {
  return new Promise((resolve, reject) => {
    const answer = (width: number, height: number) => resolve(height / width);
    // Browsers know only the plain call and send a "Referer" of their own.
    if (Image.getSizeWithHeaders) {
      const headers = { Referer: appConfig.imageReferer };
      Image.getSizeWithHeaders(uri, headers, answer, reject);
    } else {
      Image.getSize(uri, answer, reject);
    }
  });
}

/** Measures its container once; a later change of its width does not resize the picture. */
export const FullWidthImage = memo(
  function FullWidthImage({
    source,
    preview,
    place,
    ratio,
    width,
    height,
    style,
    disableRounded = false,
  }: FullWidthImageProps) {
    const uri = typeof source === 'string' ? source : source?.uri;
    const [size, setSize] = useState({ width, height });
    const [isMeasured, setIsMeasured] = useState(false);

    function measure(fullWidth: number) {
      if (isMeasured || fullWidth === 0) return;
      setIsMeasured(true);
      const fill = (proportion: number) => setSize({ width: fullWidth, height: fullWidth * proportion });
      if (ratio) fill(ratio);
      else if (width && height) fill(height / width);
      else if (preview && uri) {
        fill(USUAL_RATIO);
        readRatio(preview)
          .catch(() => readRatio(uri))
          .then(fill, noop);
      } else if (uri) readRatio(uri).then(fill, noop);
    }

    return (
      <View
        style={[styles.container, spacing.mb2]}
        onLayout={({ nativeEvent }) => measure(nativeEvent.layout.width)}
      >
        {uri && size.width && size.height ? (
          <View style={[size, styles.place, !disableRounded && rounded.sm, preview && styles.kept]}>
            {preview && <Image source={home} style={styles.home} resizeMode="contain" />}
            {preview && <TarvikImage source={{ uri: preview }} style={StyleSheet.absoluteFill} />}
            <TarvikImage
              source={{ uri }}
              accessible={Boolean(place)}
              accessibilityLabel={place ? `${strings('image')} ${place}` : undefined}
              style={[StyleSheet.absoluteFill, style]}
            />
          </View>
        ) : null}
      </View>
    );
  },
  (before, after) => JSON.stringify(before) === JSON.stringify(after),
);

const styles = StyleSheet.create({
  container: { alignSelf: 'stretch' },
  place: { overflow: 'hidden' },
  kept: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.GRAY_01 },
  home: { width: 96, height: 96 },
});
