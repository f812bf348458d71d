import { useState } from 'react';
import { AppLayout, SubmitButton } from '@/app/components';
import { useAppNavigation, useMarkUnsavedInput } from '@/app/core/navigation';
import { settings } from '@/app/core/settings';
import { isTourLinkOnDomain } from '@/app/domain';
import { updateVirtualTourLink } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, FormBody, spacing, TarvikText, TarvikTextInput } from '@/ui-kit';
import { useListingDraftAccessor } from '../useListingDraft';

export function VirtualTourLinkScreen() {
  const { goBack } = useAppNavigation();
  const draft = useListingDraftAccessor();
  const [link, setLink] = useState(() => String(draft.read().virtual_tour_link ?? ''));
  useMarkUnsavedInput(link);
  const isTour = isTourLinkOnDomain(settings.virtualTourDomain, link);

  function save() {
    draft.change(updateVirtualTourLink({ tourLink: link.trim() }));
    goBack();
  }

  return (
    <AppLayout headerText={strings('add_virtual_tour')} backgroundColor={colors.GRAY_01}>
      <FormBody
        contentContainerStyle={[spacing.p4, { gap: 16 }]}
        footer={<SubmitButton title={strings('save')} disabled={!isTour} onPress={save} />}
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
