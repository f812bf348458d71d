import { useState } from 'react';
import { createSearch } from '@/app/api/requests';
import { useSubmit } from '@/app/components';
import { useShowSuccessAndLeaveForm } from '@/app/components/form';
import { useMarkUnsavedInput } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { appStore } from '@/app/core/store';
import { strings } from '@/app/texts';
import { colors, TarvikTextInput } from '@/ui-kit';
import { NewOrderStep } from './NewOrderStep';

const steps = ['NewOrderScreen', 'NewOrderSelectLocation', 'NewOrderAddDescription'] as const;

export function NewOrderAddDescription() {
  const [description, setDescription] = useState('');
  useMarkUnsavedInput(description);
  const endForm = useShowSuccessAndLeaveForm(steps);
  const { submit, isPending } = useSubmit('createSearch', async () => {
    await createSearch({ ...appStore.getState().filter, description });
    // Refreshes the user's list of requests, which must contain the new request.
    queryClient.invalidateQueries({ queryKey: ['fetchListSearches'] });
    endForm('subscribed_success');
  });

  return (
    <NewOrderStep step={3} nextText={strings('submit')} onNext={submit} disableNext={isPending}>
      <TarvikTextInput
        title={strings('description')}
        placeholder={strings('new_order_description')}
        placeholderTextColor={colors.GRAY_04}
        multiline
        numberOfLines={10}
        value={description}
        onChangeText={setDescription}
      />
    </NewOrderStep>
  );
}
