import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import { useSubmit } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, Loader, rounded, showDialog, TarvikText } from '@/ui-kit';
import { getCategoryIcon } from './categoryIcons';
import { type FavouriteDistrict, removeFavouriteDistrict } from './operations';

interface FavouriteDistrictCardProps {
  favouriteDistrict: FavouriteDistrict;
  onRemoved: () => Promise<unknown>;
}

export function FavouriteDistrictCard({ favouriteDistrict, onRemoved }: FavouriteDistrictCardProps) {
  const { id, category_id, district_name, ...names } = favouriteDistrict;
  const Icon = getCategoryIcon(category_id);
  const removal = useSubmit(['removeFavouriteDistrict', id], async () => {
    await removeFavouriteDistrict(id);
    await onRemoved();
  });

  const confirmRemoval = () =>
    showDialog({
      title: '',
      message: strings('generic_delete_confimration'),
      cancelable: true,
      buttons: {
        neutral: { text: strings('no') },
        negative: { text: strings('yes'), onPress: removal.submit },
      },
    });

  return (
    <View style={styles.card}>
      <Icon width={45} height={45} color={colors.PRIMARY} strokeWidth={1.25} />
      <View style={styles.texts}>
        <TarvikText type="body-2">{names[`category_${appConfig.lang}`]}</TarvikText>
        <TarvikText type="body-2" color={colors.GRAY_05}>
          {district_name}
        </TarvikText>
      </View>
      {removal.isPending ? (
        <Loader width={24} height={24} />
      ) : (
        <ClickableIcon
          icon={Trash}
          size={24}
          color={colors.RED_05}
          accessibilityLabel={strings('delete')}
          onPress={confirmRemoval}
        />
      )}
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
