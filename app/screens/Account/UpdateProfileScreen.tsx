import { requestAccountDeletion, setUser } from '@/app/api/users';
import { useSubmit } from '@/app/components';
import { checkAuth, useLocalUsers } from '@/app/components/auth';
import {
  FormDropdown,
  FormScreen,
  FormTextInput,
  getEmailError,
  useForm,
  useShowSuccessAndLeaveForm,
} from '@/app/components/form';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import type { User } from '@/app/domain';
import { updateUser, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, IgnoreFieldLock, showDialog, spacing, TarvikButton } from '@/ui-kit';
import { UploadUserImage } from './UploadUserImage';

const userTypes = ['seeker', 'owner', 'marketer', 'company'] as const;
const field = { containerStyle: spacing.mb4 };

function useAccountDeletion() {
  const { navigate } = useAppNavigation();
  const { submit, isPending } = useSubmit('requestAccountDeletion', async () => {
    await requestAccountDeletion();
    navigate('DeleteAccountScreen');
  });

  const confirmDeletion = () =>
    showDialog({
      title: strings('delete_account'),
      message: strings('delete_account_confirmation'),
      buttons: {
        neutral: { text: strings('no') },
        negative: { text: strings('yes'), onPress: submit },
      },
    });
  return { confirmDeletion, isPending };
}

function ProfileEditor() {
  const { user, image } = useUser();
  const { register } = useAppRoute<'UpdateProfileScreen'>().params ?? {};
  const { goBack } = useAppNavigation();
  const endForm = useShowSuccessAndLeaveForm();
  const { setUserNameAfterRegister } = useLocalUsers();
  const deletion = useAccountDeletion();

  const form = useForm({
    key: 'setUser',
    defaultValues: { name: '', email: '', about: '', img: '', chosen_user_type: '' },
    stored: user,
    submit: async (_, changed) => {
      const saved = await setUser(changed);
      await setUserNameAfterRegister(saved.phone, saved.name);
      appStore.dispatch(updateUser({ user: saved as User }));
      // After a registration, goes back to the screen that required the sign-in.
      endForm('update_profile_success', register ? goBack : undefined);
    },
  });

  return (
    <FormScreen
      form={form}
      title={strings('update_profile')}
      submitTitle={strings('save')}
      backgroundColor={colors.GRAY_01}
    >
      <UploadUserImage
        img={image}
        onUpload={(upload) => form.uploads.add('img', upload)}
        isFormOpen={() => form.uploads.isFormOpen}
      />
      <FormTextInput
        {...field}
        form={form}
        name="name"
        title={strings('hint_name')}
        autoComplete="name"
        check={(name) => name.trim().length < 3 && strings('enter_username_error')}
      />
      <FormTextInput
        {...field}
        form={form}
        name="email"
        title={strings('hint_email')}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        check={getEmailError}
      />
      <FormTextInput
        {...field}
        form={form}
        name="about"
        title={strings('hint_about')}
        multiline
        numberOfLines={4}
      />
      <FormDropdown
        {...field}
        form={form}
        name="chosen_user_type"
        title={strings('chosen_user_type')}
        items={userTypes.map((value) => ({ value, label: strings(value) }))}
        check={(type) =>
          !userTypes.some((userType) => userType === type) && strings('chosen_user_type_error')
        }
      />
      {!register && (
        <IgnoreFieldLock>
          <TarvikButton
            type="outline"
            color="attention"
            title={strings('delete_account')}
            loading={deletion.isPending}
            onPress={deletion.confirmDeletion}
            containerStyle={spacing.mt4}
          />
        </IgnoreFieldLock>
      )}
    </FormScreen>
  );
}

export const UpdateProfileScreen = checkAuth(ProfileEditor, 'UpdateProfileScreen');
