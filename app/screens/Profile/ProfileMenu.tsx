import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import { useState } from 'react';
import { signOutToMap } from '@/app/components/user';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import type { PublicUser } from '@/app/domain';
import { openGlobalModal, useUser } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import { ActionSheet, ClickableIcon, ConfirmationDialog, colors } from '@/ui-kit';
import { useRelation } from './useRelation';
import { useRequestLeavingOffice } from './useRequestLeavingOffice';

interface Entry {
  label: TranslationKey;
  action: () => void;
}

function OptionsSheet({ entries }: { entries: Entry[] }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <ClickableIcon
        icon={EllipsisVertical}
        size={28}
        color={colors.GRAY_06}
        accessibilityLabel={strings('options')}
        onPress={() => setIsOpen(true)}
      />
      <ActionSheet
        visible={isOpen}
        onDismiss={() => setIsOpen(false)}
        title={strings('options')}
        items={entries.map(({ label, action }) => ({ label: strings(label), action }))}
      />
    </>
  );
}

function OwnMenu() {
  const { navigate } = useAppNavigation();
  const { isIamVerified, isEmployee } = useUser();
  const { requestLeavingOffice } = useRequestLeavingOffice();

  const entries: (Entry | false)[] = [
    !isIamVerified && {
      label: 'VERIFY_IAM_SCREEN',
      action: () => navigate('IAMLoginScreen', { returnTo: 'AccountScreen' }),
    },
    { label: 'update_profile', action: () => navigate('UpdateProfileScreen') },
    { label: 'change_password', action: () => navigate('UpdatePasswordScreen') },
    { label: 'change_phone', action: () => navigate('ChangeMobileScreen') },
    isIamVerified && {
      label: 'financial_settings',
      action: () => navigate('UpdateFinancialSettingsScreen'),
    },
    isEmployee && { label: 'leave_office_request', action: requestLeavingOffice },
    { label: 'logout', action: signOutToMap },
  ];
  return <OptionsSheet entries={entries.filter((entry) => entry !== false)} />;
}

function OtherMenu({ userId }: { userId: number }) {
  const dispatch = useAppDispatch();
  const relation = useRelation(userId);
  const [isAskingToBlock, setIsAskingToBlock] = useState(false);

  const entries: Entry[] = [
    relation.isFollowed
      ? { label: 'unfollow_user', action: relation.unFollow }
      : { label: 'follow_user', action: relation.follow },
    relation.isBlocked
      ? { label: 'unblock_user', action: relation.unBlock }
      : { label: 'block_user', action: () => setIsAskingToBlock(true) },
    {
      label: 'report_user',
      action: () => dispatch(openGlobalModal({ type: 'report-user', params: { userId } })),
    },
  ];

  return (
    <>
      <OptionsSheet entries={entries} />
      <ConfirmationDialog
        visible={isAskingToBlock}
        dismissable={false}
        title={strings('question_notify_block')}
        neutralText={strings('cancel')}
        onNeutral={() => setIsAskingToBlock(false)}
        positiveText={strings('ok')}
        onPositive={() => relation.block(() => setIsAskingToBlock(false))}
      />
    </>
  );
}

interface ProfileMenuProps {
  user: PublicUser;
  myProfile: boolean;
}

export function ProfileMenu({ user, myProfile }: ProfileMenuProps) {
  const { user: signedIn } = useUser();
  if (!signedIn) return null;
  return myProfile ? <OwnMenu /> : <OtherMenu userId={user.user_id} />;
}
