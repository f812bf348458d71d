import { memo, useState } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { appConfig } from '@/app/core/config';
import { rounded, spacing } from '@/ui-kit';
import { TarvikImage } from './TarvikImage';

interface FullWidthImageProps {
  source?: string | { uri?: string };
  /** Height divided by width. */
  ratio?: number;
  /** The picture's own size. */
  width?: number;
  height?: number;
  style?: StyleProp<ImageStyle>;
  disableRounded?: boolean;
}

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
      else if (uri) readRatio(uri).then(fill, () => undefined);
    }

    return (
      <View
        style={[styles.container, spacing.mb2]}
        onLayout={({ nativeEvent }) => measure(nativeEvent.layout.width)}
      >
        {uri && size.width && size.height ? (
          <TarvikImage
            source={{ uri }}
            style={[{ height: size.height, width: size.width }, !disableRounded && rounded.sm, style]}
          />
        ) : null}
      </View>
    );
  },
  (before, after) => JSON.stringify(before) === JSON.stringify(after),
);

const styles = StyleSheet.create({
  container: { alignSelf: 'stretch' },
});
