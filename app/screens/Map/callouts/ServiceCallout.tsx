import { StyleSheet, View } from 'react-native';
import { TarvikImage, TextWithLinks } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { useAppSelector } from '@/app/core/store';
import type { MapService } from '@/app/state';
import { colors, TarvikShadow, TarvikText } from '@/ui-kit';

export function ServiceCallout({ bottom }: { bottom: number }) {
  const { marker, open, type } = useAppSelector((state) => state.general.callout);
  if (!open || type !== 'service') return null;
  const { name, content, logo } = marker as MapService;

  return (
    <TarvikShadow size="lg" containerStyle={[styles.card, { bottom }]}>
      <View style={styles.texts}>
        <TarvikText fontWeight="bold" color={colors.BLACK}>
          {name}
        </TarvikText>
        <TextWithLinks>{content ?? ''}</TextWithLinks>
      </View>
      {logo && (
        <TarvikImage
          source={{ uri: `${appConfig.s3Images}/${logo}` }}
          style={styles.logo}
          resizeMode="contain"
        />
      )}
    </TarvikShadow>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    zIndex: 3,
    start: '3%',
    width: '94%',
    gap: 12,
    padding: 12,
    flexDirection: 'row',
    borderRadius: 12,
    backgroundColor: colors.WHITE,
  },
  texts: { flex: 1, gap: 4 },
  logo: { width: 100, minHeight: 72 },
});
