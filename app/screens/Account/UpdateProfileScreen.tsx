import { useRef, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { requestAccountDeletion, setUser } from '@/app/api/users';
import { AppLayout, SubmitButton, useOrder } from '@/app/components';
import { checkAuth, useLocalUsers } from '@/app/components/auth';
import { resetToMap, useAppNavigation, useAppRoute, useIsCurrentScreen } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import type { User } from '@/app/domain';
import { updateUser, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import {
  colors,
  showDialog,
  spacing,
  TarvikButton,
  TarvikDropdown,
  TarvikTextArea,
  TarvikTextInput,
  toast,
} from '@/ui-kit';
import { changedFields, type ProfileForm, profileErrors, userTypes } from './profileForm';
import { UploadUserImage } from './UploadUserImage';

const currentUser = () => appStore.getState().auth.user;

function useDeletion() {
  const { navigate } = useAppNavigation();
  const isCurrentScreen = useIsCurrentScreen();
  const { order, isPending } = useOrder('requestAccountDeletion', async () => {
    await requestAccountDeletion();
    if (isCurrentScreen()) navigate('DeleteAccountScreen');
  });

  const ask = () =>
    showDialog({
      title: strings('delete_account'),
      message: strings('delete_account_confirmation'),
      buttons: {
        neutral: { text: strings('no') },
        negative: { text: strings('yes'), onPress: order },
      },
    });
  return { ask, isPending };
}

function ProfileEditor() {
  const { user, image } = useUser();
  const { register } = useAppRoute<'UpdateProfileScreen'>().params ?? {};
  const isCurrentScreen = useIsCurrentScreen();
  const { setUserNameAfterRegister } = useLocalUsers();
  const deletion = useDeletion();
  // Only what was typed: the rest follows the user's record, whenever it is refreshed.
  const [typed, setTyped] = useState<Partial<ProfileForm>>({});
  const [errors, setErrors] = useState<ReturnType<typeof profileErrors>>({});
  const picture = useRef<Promise<string | undefined>>(undefined);
  const form = { ...user, ...typed };
  const change = (fields: Partial<ProfileForm>) => setTyped((others) => ({ ...others, ...fields }));

  function keepUpload(upload: Promise<string | undefined>) {
    const former = picture.current;
    picture.current = upload;
    upload.then((fileName) => {
      if (!fileName) picture.current = former;
    });
  }

  const { order: save, isPending } = useOrder('setUser', async (fields: Partial<ProfileForm>) => {
    const upload = picture.current;
    const img = await upload;
    // The user has been told, and sees the former picture again.
    if (upload && !img) return;
    const saved = await setUser(changedFields(currentUser(), { ...fields, ...(img && { img }) }));
    if (!saved || saved.user_id !== currentUser()?.user_id) return;
    await setUserNameAfterRegister(saved.phone, saved.name);
    toast({ body: strings('update_profile_success') });
    appStore.dispatch(updateUser({ user: saved as User }));
    if (isCurrentScreen()) resetToMap();
  });

  function submit() {
    const found = profileErrors(form);
    setErrors(found);
    if (!Object.keys(found).length) save(typed);
  }

  return (
    <AppLayout headerText={strings('update_profile')} backgroundColor={colors.GRAY_01}>
      <KeyboardAvoidingView behavior="padding" style={styles.body}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={spacing.p4}>
          <UploadUserImage img={image} onUpload={keepUpload} />
          <TarvikTextInput
            title={strings('hint_name')}
            value={form.name ?? ''}
            onChangeText={(name) => change({ name })}
            errorMessage={errors.name}
            autoComplete="name"
            containerStyle={styles.field}
          />
          <TarvikTextInput
            title={strings('hint_email')}
            value={form.email ?? ''}
            onChangeText={(email) => change({ email: email.replace(/\s/g, '') })}
            errorMessage={errors.email}
            keyboardType="email-address"
            autoCapitalize="none"
            autoComplete="email"
            containerStyle={styles.field}
          />
          <TarvikTextArea
            title={strings('hint_about')}
            value={form.about ?? ''}
            onChangeText={(about) => change({ about })}
            numberOfLines={4}
            containerStyle={styles.field}
          />
          <TarvikDropdown
            title={strings('chosen_user_type')}
            placeholder={strings('choose')}
            confirmText={strings('ok')}
            items={userTypes.map((value) => ({ value, label: strings(value) }))}
            value={form.chosen_user_type}
            onChangeValue={({ value }) => change({ chosen_user_type: String(value) })}
            errorMessage={errors.userType}
            containerStyle={styles.field}
          />
          {!register && (
            <TarvikButton
              type="outline"
              color="attention"
              title={strings('delete_account')}
              loading={deletion.isPending}
              onPress={deletion.ask}
              containerStyle={styles.deletion}
            />
          )}
        </ScrollView>
        <SubmitButton title={strings('save')} loading={isPending} onPress={submit} />
      </KeyboardAvoidingView>
    </AppLayout>
  );
}

export const UpdateProfileScreen = checkAuth(ProfileEditor, 'UpdateProfileScreen');

const styles = StyleSheet.create({
  body: { flex: 1 },
  field: { marginBottom: 16 },
  deletion: { marginTop: 16 },
});
