import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AppLayout, SubmitButton } from '@/app/components';
import { InlineRequestError, toRequestState } from '@/app/components/lists';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, TarvikButtonsGroup, TarvikText } from '@/ui-kit';
import { useCreateCampaignAndCloseForm } from '../creation/useCreateCampaignAndCloseForm';
import { useUpdateCampaign } from '../details/useUpdateCampaign';
import { ListPreview } from './ListPreview';
import { MapPreview } from './MapPreview';
import { useEstimatedViewPercentages } from './useEstimatedViewPercentages';

const editScreens = ['CampaignDetailsScreen', 'EditCampaignForm', 'PreviewCampaignScreen'] as const;
const MAP = 0;
const SITE = 1;

export function PreviewCampaignScreen() {
  const { listing, points, startDate, endDate, sovCampaignId } =
    useAppRoute<'PreviewCampaignScreen'>().params;
  const [tab, setTab] = useState(MAP);
  const [radius, setRadius] = useState(2000);
  const reach = useEstimatedViewPercentages({ listing_id: listing.id, daily_budget: points, radius });
  const { createCampaign, isBusy } = useCreateCampaignAndCloseForm(listing.id);
  const { updateCampaign, isPending } = useUpdateCampaign(sovCampaignId, editScreens);

  const save = () =>
    sovCampaignId ? updateCampaign({ points, endDate }) : createCampaign({ points, endDate }, startDate);

  return (
    <AppLayout headerText={strings('preview_appearance')}>
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        <TarvikText fontWeight="medium">{strings('preview_appearance_for_users')}</TarvikText>
        <TarvikText type="body-3" color={colors.GRAY_05}>
          {strings('preview_appearance_descriptions')}
        </TarvikText>
        <TarvikButtonsGroup
          items={[
            { label: strings('listing_map'), value: MAP },
            { label: strings('tarvik_website'), value: SITE },
          ]}
          value={tab}
          onChangeSelection={({ value }) => setTab(Number(value))}
        />
        {tab === MAP ? (
          <MapPreview listing={listing} reach={reach.data} radius={radius} setRadius={setRadius} />
        ) : (
          <ListPreview listing={listing} reach={reach.data} />
        )}
        <InlineRequestError request={toRequestState(reach, 'reach_not_loaded')} />
        {(['preview_appearance_note', 'preview_appearance_note_2'] as const).map((note) => (
          <TarvikText key={note} type="caption-1" color={colors.GRAY_05}>
            {strings(note)}
          </TarvikText>
        ))}
      </ScrollView>
      <SubmitButton
        title={strings(sovCampaignId ? 'edit' : 'promote_listing')}
        loading={sovCampaignId ? isPending : isBusy}
        onPress={save}
      />
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: colors.GRAY_01 },
  content: { gap: 12, padding: 12 },
});
