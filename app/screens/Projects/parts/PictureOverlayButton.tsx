import Images from 'lucide-react-native/icons/images';
import { StyleSheet } from 'react-native';
import { strings } from '@/app/texts';
import {
  BaseTarvikPressable,
  colors,
  type IconComponent,
  rounded,
  TarvikText,
  transparentColor,
} from '@/ui-kit';

interface PictureOverlayButtonProps {
  title: string;
  icon?: IconComponent;
  onPress: () => void;
}

/** Button on top of a picture. The dark background keeps the title readable. */
export const PictureOverlayButton = ({ title, icon: Icon, onPress }: PictureOverlayButtonProps) => (
  <BaseTarvikPressable
    accessibilityRole="button"
    accessibilityLabel={title}
    onPress={onPress}
    hitSlop={8}
    containerStyle={styles.shape}
    style={styles.content}
  >
    {Icon && <Icon width={17} height={17} color={colors.WHITE} />}
    <TarvikText type="body-3" fontWeight="regular" color={colors.WHITE}>
      {title}
    </TarvikText>
  </BaseTarvikPressable>
);

export const AllImagesButton = ({ count, onPress }: { count?: number; onPress: () => void }) => (
  <PictureOverlayButton
    icon={Images}
    title={count === undefined ? strings('all_images') : `${strings('all_images')} (${count})`}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  shape: { ...rounded.sm, backgroundColor: transparentColor(colors.BLACK, 0.5) },
  content: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 10, paddingVertical: 6 },
});
