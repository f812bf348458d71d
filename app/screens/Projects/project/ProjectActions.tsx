import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet } from 'react-native';
import { BottomContainer } from '@/app/components';
import { WhatsappIcon } from '@/app/components/user';
import { useAppNavigation } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { getSize, TarvikButton } from '@/ui-kit';
import type { useProjectDetails } from './useProjectDetails';

type ProjectActionsProps = Pick<ReturnType<typeof useProjectDetails>, 'call' | 'whatsapp' | 'interest'>;

export function ProjectActions({ call, whatsapp, interest }: ProjectActionsProps) {
  const { user } = useUser();
  const { navigate } = useAppNavigation();
  return (
    <BottomContainer style={styles.bar}>
      <TarvikButton
        type="outline"
        color="assistant"
        icon={CalendarCheck}
        title={strings('reserve_project_unit')}
        loading={interest.isPending}
        containerStyle={styles.interest}
        onPress={() => (user ? interest.submit() : navigate('LoginScreen'))}
      />
      <TarvikButton
        type="outline"
        icon={Phone}
        accessibilityLabel={strings('call')}
        loading={call.isPending}
        containerStyle={styles.contact}
        onPress={() => call.submit()}
      />
      <TarvikButton
        type="outline"
        icon={WhatsappIcon}
        accessibilityLabel={strings('whatsapp')}
        loading={whatsapp.isPending}
        containerStyle={styles.contact}
        onPress={() => whatsapp.submit()}
      />
    </BottomContainer>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 10 },
  interest: { flex: 1 },
  contact: { width: getSize(50).width },
});
