import Bell from 'lucide-react-native/icons/bell';
import Pencil from 'lucide-react-native/icons/pencil';
import { StyleSheet, View } from 'react-native';
import type { CRMUpdate } from '@/app/api/crm';
import { LabelValueColumn, TarvikImage } from '@/app/components';
import { fromToNow, strings } from '@/app/texts';
import { ClickableIcon, colors, rounded } from '@/ui-kit';
import { TaskDetailBackground } from '../tasks/TaskDetailBackground';
import { getImageUrlOfTaskUpdate } from './getImageUrlOfTaskUpdate';

interface UpdateCardProps {
  update: CRMUpdate;
  editUpdate: (update: CRMUpdate) => void;
}

const reminderMark = () => (
  <View accessible role="img" aria-label={strings('has_reminder')}>
    <Bell size={14} color={colors.YELLOW} />
  </View>
);

export function UpdateCard({ update, editUpdate }: UpdateCardProps) {
  const { update_id, create_time, remind_time, title, img } = update;
  return (
    <TaskDetailBackground style={styles.card}>
      <View style={styles.row}>
        <LabelValueColumn label={strings('update_number')} value={update_id} />
        <LabelValueColumn
          label={strings('date')}
          value={fromToNow(create_time * 1000)}
          mark={remind_time ? reminderMark() : null}
        />
        <ClickableIcon
          icon={Pencil}
          color={colors.PRIMARY}
          accessibilityLabel={`${strings('edit')} ${update_id}`}
          onPress={() => editUpdate(update)}
        />
      </View>
      <LabelValueColumn label={strings('text')} value={title} />
      {img ? (
        <TarvikImage
          source={{ uri: getImageUrlOfTaskUpdate(img) }}
          accessibilityRole="image"
          accessibilityLabel={strings('image')}
          style={styles.image}
        />
      ) : null}
    </TaskDetailBackground>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, marginTop: 12, padding: 16 },
  row: { flexDirection: 'row', gap: 12 },
  image: { width: 96, height: 96, backgroundColor: colors.GRAY_01, ...rounded.xs },
});
