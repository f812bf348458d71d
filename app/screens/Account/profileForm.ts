import { type User, validateEmail } from '@/app/domain';
import { strings } from '@/app/texts';

export type ProfileForm = Pick<User, 'name' | 'email' | 'about' | 'img' | 'chosen_user_type'>;

export const userTypes = ['seeker', 'owner', 'marketer', 'company'] as const;
const isUserType = (value: unknown) => (userTypes as readonly unknown[]).includes(value);

export function profileErrors({ name, email, chosen_user_type }: Partial<ProfileForm>) {
  return {
    ...((name ?? '').length < 3 && { name: strings('enter_username_error') }),
    ...(!validateEmail(email) && { email: strings('enter_email_error') }),
    ...(!isUserType(chosen_user_type) && { userType: strings('chosen_user_type_error') }),
  };
}

/** What the server is asked to change: nothing that it already has. */
export function changedFields(user: Partial<ProfileForm> | null, fields: Partial<ProfileForm>) {
  const entries = Object.entries(fields) as [keyof ProfileForm, string][];
  return Object.fromEntries(entries.filter(([name, value]) => value !== user?.[name]));
}
