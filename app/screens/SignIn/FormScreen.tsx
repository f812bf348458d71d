import type { ComponentProps, ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView } from 'react-native';
import { AppLayout, SubmitButton } from '@/app/components';
import { spacing } from '@/ui-kit';

interface FormScreenProps {
  title: string;
  children: ReactNode;
  submit: ComponentProps<typeof SubmitButton>;
}

export function FormScreen({ title, children, submit }: FormScreenProps) {
  return (
    <AppLayout headerText={title}>
      <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={spacing.p4}>
          {children}
        </ScrollView>
        <SubmitButton {...submit} />
      </KeyboardAvoidingView>
    </AppLayout>
  );
}
