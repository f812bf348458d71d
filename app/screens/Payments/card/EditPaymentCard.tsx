import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import { useSubmit } from '@/app/components';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, rounded, Spinner, showDialog, TarvikButton, TarvikText } from '@/ui-kit';
import { deleteCard, type SavedCard, setDefaultCard } from '../operations';
import { CardBrand } from './CardBrand';
import { formatCardEnding } from './formatCardEnding';

interface EditPaymentCardProps {
  card: SavedCard;
  refetch: () => Promise<unknown>;
}

function useChangeCard(key: string, sendChange: typeof deleteCard, { card, refetch }: EditPaymentCardProps) {
  const { card_number, card_expiry_date } = card;
  return useSubmit([key, card_number, card_expiry_date], async () => {
    await sendChange({ card_number, card_expiry_date });
    await refetch();
  });
}

export function EditPaymentCard(props: EditPaymentCardProps) {
  const { card } = props;
  const isDefault = Boolean(card.default_card);
  const defaultChange = useChangeCard('setDefaultCard', setDefaultCard, props);
  const deletion = useChangeCard('deleteCard', deleteCard, props);

  const confirmDeletion = () =>
    showDialog({
      message: strings('delete_card_confirmation'),
      cancelable: true,
      buttons: {
        neutral: { text: strings('cancel') },
        negative: { text: strings('delete'), onPress: deletion.submit },
      },
    });

  return (
    <View style={[styles.card, isDefault && styles.default]}>
      <CardBrand type={card.card_type} />
      <View style={styles.texts}>
        <TarvikText type="body-2" fontWeight="regular">
          {formatCardEnding(card)}
        </TarvikText>
        {Boolean(card.card_name) && (
          <TarvikText type="body-3" color={colors.GRAY_05}>
            {card.card_name}
          </TarvikText>
        )}
        <TarvikButton
          color={isDefault ? 'primary' : 'secondary'}
          title={strings(isDefault ? 'default' : 'set_as_default')}
          loading={defaultChange.isPending}
          onPress={isDefault ? undefined : defaultChange.submit}
          containerStyle={styles.pill}
        />
      </View>
      {deletion.isPending ? (
        <Spinner size={20} color={colors.RED} />
      ) : (
        <ClickableIcon
          icon={Trash}
          size={30}
          color={colors.RED}
          accessibilityLabel={strings('delete_card')}
          onPress={confirmDeletion}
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
    padding: 14,
    marginHorizontal: 16,
    marginTop: 10,
    borderWidth: 1.5,
    borderColor: colors.GRAY_02,
    backgroundColor: colors.WHITE,
    ...rounded.md,
  },
  default: { borderColor: colors.PRIMARY },
  texts: { flex: 1, gap: 4, alignItems: 'flex-start' },
  pill: { minHeight: 36, paddingHorizontal: 14 },
});
