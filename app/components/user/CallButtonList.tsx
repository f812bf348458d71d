import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import Phone from 'lucide-react-native/icons/phone';
import { type ComponentType, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useConfigurations } from '@/app/api/info';
import { getPhones } from '@/app/api/users';
import { logUserAction } from '@/app/core/analytics';
import { logAdjustEvent } from '@/app/core/attribution';
import { asList, callNumber, openUrl } from '@/app/core/helpers';
import { useAppNavigation, useGetIsCurrentScreen } from '@/app/core/navigation';
import { checkAndRequestPermission } from '@/app/core/permissions';
import { settings } from '@/app/core/settings';
import { useAppDispatch } from '@/app/core/store';
import { appendZeroToPhone } from '@/app/domain';
import { openChat, type UserRecord, useSignedInQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { ActionSheet, colors, type IconComponent, TarvikButton, toast } from '@/ui-kit';
import { WhatsappIcon } from './WhatsappIcon';

type ContactedUser = UserRecord & { user_id: number };
type Mode = 'call' | 'whatsapp';

// A component that can replace the default contact buttons.
type CustomContactButton = ComponentType<{
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  accessibilityLabel?: string;
  children?: ReactNode;
}>;

const source = 'profile';

function logContact(user: ContactedUser, method: Mode | 'chat') {
  logAdjustEvent('contact_user', { method, source, items: [user] }, { item_ids: [user.user_id] });
  if (method !== 'chat') logUserAction('contact_user', { method, source });
}

function logFirstContact(method: Mode | 'chat') {
  logAdjustEvent('first_user_contact', { method, source }, { method, source });
}

async function contact(user: ContactedUser, phone: string, mode: Mode) {
  logContact(user, mode);
  if (mode === 'whatsapp') return openUrl(`${settings.whatsappUrl}/966${encodeURIComponent(phone)}`);
  try {
    await checkAndRequestPermission('android.permission.READ_PHONE_STATE');
  } catch {
    return toast({ type: 'error', body: strings('call_permission_needed_error') });
  }
  return callNumber(phone);
}

function usePhoneChooser(user: ContactedUser) {
  const { navigate } = useAppNavigation();
  const isCurrentScreen = useGetIsCurrentScreen();
  const phones = useSignedInQuery({
    queryKey: ['getPhones', user.user_id],
    queryFn: async () => asList(await getPhones({ user_id: user.user_id })),
    enabled: false,
  });
  const [mode, setMode] = useState<Mode>('call');
  const [loadingMode, setLoadingMode] = useState<Mode>();
  const [isOpen, setIsOpen] = useState(false);

  async function choosePhone(next: Mode) {
    if (loadingMode) return;
    setMode(next);
    let list = phones.data;
    if (!list) {
      setLoadingMode(next);
      const { data, isError } = await phones.refetch();
      setLoadingMode(undefined);
      if (isError) return navigate('LoginScreen');
      list = data;
    }
    if (list?.length && isCurrentScreen()) setIsOpen(true);
  }

  const chooser = (
    <ActionSheet
      visible={isOpen}
      onDismiss={() => setIsOpen(false)}
      title={strings('choose_phone_number')}
      items={(phones.data ?? []).map((phone) => ({
        label: appendZeroToPhone(phone),
        action: () => contact(user, phone, mode),
      }))}
    />
  );
  return { choosePhone, loadingMode, chooser };
}

interface ContactButtonProps {
  label: string;
  icon: IconComponent;
  color?: 'primary' | 'assistant';
  loading?: boolean;
  onPress: () => void;
  CustomButton?: CustomContactButton;
}

function ContactButton({
  label,
  icon: Icon,
  color = 'primary',
  loading,
  onPress,
  CustomButton,
}: ContactButtonProps) {
  if (CustomButton) {
    return (
      <CustomButton style={styles.custom} onPress={onPress} accessibilityLabel={label}>
        <Icon width={22} height={22} color={color === 'primary' ? colors.PRIMARY : colors.BLUE} />
      </CustomButton>
    );
  }
  return (
    <View style={styles.button}>
      <TarvikButton
        type="outline"
        color={color}
        icon={Icon}
        iconSize={22}
        loading={loading}
        onPress={onPress}
        accessibilityLabel={label}
      />
    </View>
  );
}

interface CallButtonListProps {
  user: ContactedUser;
  CustomButtonComponent?: CustomContactButton;
}

/** Shows buttons to call a user, or to contact them by chat or WhatsApp. */
export function CallButtonList({ user, CustomButtonComponent: CustomButton }: CallButtonListProps) {
  const dispatch = useAppDispatch();
  const { enableWhatsappChat } = useConfigurations();
  const { choosePhone, loadingMode, chooser } = usePhoneChooser(user);

  function start(method: Mode) {
    logAdjustEvent('contact_user_initiate', { method, source, items: [user] }, { item_ids: [user.user_id] });
    logUserAction('contact_user', { method: `${method}_init`, source });
    logFirstContact(method);
    choosePhone(method);
  }

  function chat() {
    logContact(user, 'chat');
    logFirstContact('chat');
    logUserAction('contact_user', { method: 'chat', source });
    dispatch(openChat({ user }));
  }

  return (
    <View style={styles.row}>
      <ContactButton
        label={strings('call')}
        icon={Phone}
        loading={loadingMode === 'call'}
        onPress={() => start('call')}
        CustomButton={CustomButton}
      />
      <ContactButton
        label={strings('chat')}
        icon={MessageSquareText}
        color="assistant"
        onPress={chat}
        CustomButton={CustomButton}
      />
      {enableWhatsappChat && (
        <ContactButton
          label={strings('whatsapp')}
          icon={WhatsappIcon}
          loading={loadingMode === 'whatsapp'}
          onPress={() => start('whatsapp')}
          CustomButton={CustomButton}
        />
      )}
      {chooser}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
  custom: { padding: 6 },
});
