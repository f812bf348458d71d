import { useState } from 'react';
import { AppLayout, SubmitButton } from '@/app/components';
import { useAppNavigation, useUnsavedInput } from '@/app/core/navigation';
import { settings } from '@/app/core/settings';
import { isTourOf } from '@/app/domain';
import { updateVirtualTourLink } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, FormBody, spacing, TarvikText, TarvikTextInput } from '@/ui-kit';
import { useDraft } from '../useDraft';

export function VirtualTourLinkScreen() {
  const { goBack } = useAppNavigation();
  const draft = useDraft();
  const [link, setLink] = useState(() => String(draft.read().virtual_tour_link ?? ''));
  useUnsavedInput(link);
  const isTour = isTourOf(settings.virtualTourDomain, link);

  function save() {
    draft.change(updateVirtualTourLink({ tourLink: link.trim() }));
    goBack();
  }

  return (
    <AppLayout headerText={strings('add_virtual_tour')} backgroundColor={colors.GRAY_01}>
      <FormBody
        contentContainerStyle={[spacing.p4, { gap: 16 }]}
        bar={<SubmitButton title={strings('save')} disabled={!isTour} onPress={save} />}
      >
        <TarvikText color={colors.GRAY_05}>{strings('virtual_tour_matterport')}</TarvikText>
        <TarvikTextInput
          title={strings('add_virtual_tour_link')}
          placeholder={strings('add_virtual_tour_link')}
          keyboardType="url"
          autoCapitalize="none"
          autoCorrect={false}
          value={link}
          onChangeText={setLink}
          errorMessage={strings('virtual_tour_matterport')}
          showErrorMessage={link !== '' && !isTour}
        />
      </FormBody>
    </AppLayout>
  );
}
