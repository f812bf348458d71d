import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { createReview, type ReportReason, reportAd } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { noop } from '@/app/core/helpers';
import { useMarkUnsavedInput } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import type { ShownListing } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import {
  CustomConfirmationDialog,
  FieldLock,
  spacing,
  TarvikCheckbox,
  TarvikRatingInput,
  TarvikText,
  TarvikTextArea,
} from '@/ui-kit';

const lowScoreReasons = ['wrong_price', 'wrong_location', 'impolite_response', 'expired_listing'] as const;
const excellentReasons = ['professional', 'quality_ads', 'helpful'] as const;
type Reason = (typeof lowScoreReasons)[number] | (typeof excellentReasons)[number];

const isLow = (score?: number) => score === 1 || score === 2;

function getReasonsForScore(score?: number): readonly Reason[] {
  if (isLow(score)) return lowScoreReasons;
  return score === 5 ? excellentReasons : [];
}

// Maps rating reasons to report reasons. An impolite response is reported as "other".
const reportReasons: Partial<Record<Reason, ReportReason>> = {
  wrong_price: 'wrong_price',
  wrong_location: 'wrong_location',
  expired_listing: 'expired_listing',
  impolite_response: 'other',
};

/** Returns the reason to report a listing after a low rating: the last selected reason that is reportable. */
export function getReportReasonForLowRating(score: number | undefined, ratingReasons: readonly Reason[]) {
  const reason = ratingReasons.findLast((option) => reportReasons[option]);
  return isLow(score) && reason ? reportReasons[reason] : undefined;
}

interface PopupProps {
  /** The listing whose advertiser the user called. */
  listing: ShownListing;
  onDone: () => void;
}

function RatingDialog({ listing, onDone }: PopupProps) {
  const [score, setScore] = useState<number>();
  const [comment, setComment] = useState('');
  useMarkUnsavedInput(comment);
  const [selectedReasons, setSelectedReasons] = useState<Reason[]>([]);
  const offeredReasons = getReasonsForScore(score);
  // Drops selected reasons that the current score doesn't offer.
  const reasons = selectedReasons.filter((reason) => offeredReasons.includes(reason));

  const { submit, isPending, isSending } = useSubmit(['createReview', listing.id], async () => {
    await createReview({
      user_id: listing.user_id,
      content: comment,
      listing_id: listing.id,
      device_key: appConfig.tokens.device ?? '',
      value: score,
      reason: reasons.join(','),
    });
    // The advertiser's profile may be open below the listing.
    for (const name of ['getReviewsInfo', 'getReviews']) {
      queryClient.invalidateQueries({ queryKey: [name, listing.user_id] });
    }
    const reason = getReportReasonForLowRating(score, reasons);
    if (reason) reportAd({ id: listing.id, reason, content: comment }).catch(noop);
    onDone();
  });

  const selectReason = (reason: Reason, isSelected: boolean) =>
    setSelectedReasons([
      ...selectedReasons.filter((selected) => selected !== reason),
      ...(isSelected ? [reason] : []),
    ]);

  return (
    <CustomConfirmationDialog
      accessibilityLabel={strings('agent_evaluation_title')}
      visible
      dismissable
      onDismiss={onDone}
      neutralText={strings('cancel')}
      positiveText={strings('submit')}
      positiveDisabled={isPending}
      onPositive={submit}
      containerStyle={styles.dialog}
    >
      <TarvikText type="subtitle-3">{strings('agent_evaluation_title')}</TarvikText>
      <FieldLock isLocked={isSending}>
        <TarvikRatingInput starSize={40} value={score} onChange={setScore} containerStyle={spacing.my2} />
        <TarvikTextArea
          title={strings('enter_here')}
          placeholder={strings('enter_here')}
          maxLength={500}
          numberOfLines={3}
          value={comment}
          onChangeText={setComment}
        />
        {offeredReasons.map((reason) => (
          <TarvikCheckbox
            key={reason}
            value={reasons.includes(reason)}
            onValueChange={(isSelected) => selectReason(reason, isSelected)}
          >
            {strings(reason)}
          </TarvikCheckbox>
        ))}
      </FieldLock>
    </CustomConfirmationDialog>
  );
}

export function RateUserPopup(props: PopupProps) {
  const { user } = useUser();
  return user ? <RatingDialog {...props} /> : null;
}

const styles = StyleSheet.create({ dialog: { width: 320, maxWidth: '92%' } });
