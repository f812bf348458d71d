import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import { appConfig } from '@/app/core/config';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, rounded, TarvikText } from '@/ui-kit';
import { drawingOf } from './drawings';
import type { FavouriteDistrict } from './operations';

interface FavouriteDistrictCardProps {
  favouriteDistrict: FavouriteDistrict;
  onDeleteClicked: (id: number) => void;
}

export function FavouriteDistrictCard({ favouriteDistrict, onDeleteClicked }: FavouriteDistrictCardProps) {
  const { id, category_id, district_name, ...names } = favouriteDistrict;
  const Drawing = drawingOf(category_id);
  return (
    <View style={styles.card}>
      <Drawing width={45} height={45} color={colors.PRIMARY} strokeWidth={1.25} />
      <View style={styles.texts}>
        <TarvikText type="body-2">{names[`category_${appConfig.lang}`]}</TarvikText>
        <TarvikText type="body-2" color={colors.GRAY_05}>
          {district_name}
        </TarvikText>
      </View>
      <ClickableIcon
        icon={Trash}
        size={24}
        color={colors.RED_05}
        accessibilityLabel={strings('delete')}
        onPress={() => onDeleteClicked(id)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.GRAY_02,
    backgroundColor: colors.WHITE,
    ...rounded.md,
  },
  texts: { flex: 1 },
});
