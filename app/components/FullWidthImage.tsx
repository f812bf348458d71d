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
   * URL of a small version that is shown while the image loads. If set, a placeholder is shown if the image is
   * missing.
   */
  preview?: string;
  /** Position of the image in a series. Screen readers read it aloud. */
  position?: number;
  /** Height divided by width. */
  ratio?: number;
  /** Original width of the image. */
  width?: number;
  height?: number;
  style?: StyleProp<ImageStyle>;
  disableRounded?: boolean;
}

// Height divided by width of a landscape photo. Used until the real ratio is known.
const DEFAULT_RATIO = 3 / 4;

function readRatio(uri: string): Promise<number> {
  return new Promise((resolve, reject) => {
    const resolveRatio = (width: number, height: number) => resolve(height / width);
    // On phones, the app must add the `Referer` header to image requests. Browsers add the header themselves,
    // and have no `getSizeWithHeaders`.
    if (Image.getSizeWithHeaders) {
      const headers = { Referer: appConfig.imageReferer };
      Image.getSizeWithHeaders(uri, headers, resolveRatio, reject);
    } else {
      Image.getSize(uri, resolveRatio, reject);
    }
  });
}

/**
 * Shows an image as wide as its container. Measures the container only once, so later changes of its width
 * don't resize the image.
 */
export const FullWidthImage = memo(
  function FullWidthImage({
    source,
    preview,
    position,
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
      const setRatio = (proportion: number) => setSize({ width: fullWidth, height: fullWidth * proportion });
      if (ratio) setRatio(ratio);
      else if (width && height) setRatio(height / width);
      else if (preview && uri) {
        setRatio(DEFAULT_RATIO);
        readRatio(preview)
          .catch(() => readRatio(uri))
          .then(setRatio, noop);
      } else if (uri) readRatio(uri).then(setRatio, () => setRatio(0));
    }

    return (
      <View
        style={[styles.container, uri && size.height === undefined ? styles.reserved : spacing.mb2]}
        onLayout={({ nativeEvent }) => measure(nativeEvent.layout.width)}
      >
        {uri && size.width && size.height ? (
          <View style={[size, styles.place, !disableRounded && rounded.sm, preview && styles.kept]}>
            {preview && <Image source={home} style={styles.home} resizeMode="contain" />}
            {preview && <TarvikImage source={{ uri: preview }} style={StyleSheet.absoluteFill} />}
            <TarvikImage
              source={{ uri }}
              accessible={Boolean(position)}
              accessibilityLabel={position ? `${strings('image')} ${position}` : undefined}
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
  // Without this height, a list would have room for all of its images, and load them at once. Don't add a
  // margin: on Android, it would make the view too narrow.
  reserved: { aspectRatio: 1 / DEFAULT_RATIO },
  place: { overflow: 'hidden' },
  kept: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.GRAY_01 },
  home: { width: 96, height: 96 },
});
