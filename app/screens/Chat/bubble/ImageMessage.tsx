import { StyleSheet } from 'react-native';
import type { Thread } from '@/app/api/chat';
import { TarvikImage } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { strings } from '@/app/texts';
import { colors, getSize } from '@/ui-kit';

export function ImageMessage({ message: { img } }: { message: Thread }) {
  if (!img) return null;
  return (
    <TarvikImage
      source={{ uri: `${appConfig.s3Chat}/${img}`, priority: 'high' }}
      style={styles.picture}
      accessibilityLabel={strings('image')}
    />
  );
}

const styles = StyleSheet.create({
  // Slightly narrower than the message bubble, even on the narrowest phones.
  picture: {
    ...getSize(200, 200),
    marginHorizontal: -8,
    marginTop: -4,
    marginBottom: 4,
    borderRadius: 8,
    backgroundColor: colors.GRAY_01,
  },
});
