import {
  type MenuEntry,
  OptionsMenuButton,
  signOutAndOpenMap,
  useBlockOrUnblockUserEntry,
} from '@/app/components/user';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import type { PublicUser } from '@/app/domain';
import { openGlobalModal, useUser } from '@/app/state';
import { useFollowUser } from './useFollowUser';
import { useRequestLeavingOffice } from './useRequestLeavingOffice';

function OwnMenu() {
  const { navigate } = useAppNavigation();
  const { isIamVerified, isEmployee } = useUser();
  const { requestLeavingOffice } = useRequestLeavingOffice();

  const entries: (MenuEntry | false)[] = [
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
    { label: 'logout', action: signOutAndOpenMap },
  ];
  return <OptionsMenuButton entries={entries.filter((entry) => entry !== false)} />;
}

function OtherMenu({ userId }: { userId: number }) {
  const dispatch = useAppDispatch();
  const followState = useFollowUser(userId);
  const { blockEntry, question } = useBlockOrUnblockUserEntry(userId);

  const entries: MenuEntry[] = [
    followState.isFollowed
      ? { label: 'unfollow_user', action: followState.unFollow }
      : { label: 'follow_user', action: followState.follow },
    blockEntry,
    {
      label: 'report_user',
      action: () => dispatch(openGlobalModal({ type: 'report-user', params: { userId } })),
    },
  ];

  return (
    <>
      <OptionsMenuButton entries={entries} />
      {question}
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
