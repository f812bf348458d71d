import { useState } from 'react';
import { createSearch } from '@/app/api/requests';
import { useOrder } from '@/app/components';
import { resetToMap } from '@/app/core/navigation';
import { showFailure } from '@/app/core/request';
import { appStore } from '@/app/core/store';
import { strings } from '@/app/texts';
import { colors, TarvikTextInput, toast } from '@/ui-kit';
import { NewOrderStep } from './NewOrderStep';

export function NewOrderAddDescription() {
  const [description, setDescription] = useState('');
  const { order: submit, isPending } = useOrder('createSearch', async () => {
    if (!(await createSearch({ ...appStore.getState().filter, description }))) {
      return showFailure(strings('error_something_wrong'));
    }
    toast({ body: strings('subscribed_success') });
    resetToMap();
  });

  return (
    <NewOrderStep
      step={3}
      nextText={strings('submit')}
      onNext={submit}
      disableNext={isPending}
      disablePrev={isPending}
    >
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
