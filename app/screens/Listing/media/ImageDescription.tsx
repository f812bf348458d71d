import { View } from 'react-native';
import { bg, spacing, TarvikText } from '@/ui-kit';

export function ImageDescription({ description }: { description?: string | null }) {
  if (!description) return null;
  return (
    <View style={[bg.gray_1, spacing.px3, spacing.py1]}>
      <TarvikText type="body-3" textAlign="center">
        {description}
      </TarvikText>
    </View>
  );
}
