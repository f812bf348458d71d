import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { useMarkUnsavedInput } from '@/app/core/navigation';
import { parseBoolean } from '@/app/core/parsers';
import { defineStorageKey, setInStorage } from '@/app/core/storage';
import { useAppDispatch } from '@/app/core/store';
import { appOpenCountKey, closeGlobalModal } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import {
  CustomConfirmationDialog,
  showDialog,
  TarvikRatingInput,
  TarvikText,
  TarvikTextInput,
} from '@/ui-kit';

const MAX_COMMENT_LENGTH = 500;
const MIN_REASON_LENGTH = 4;

const questions: Record<number, TranslationKey> = {
  1: 'app_evaluation_reasons',
  2: 'app_evaluation_reasons',
  3: 'app_evaluation_optimize',
  4: 'app_evaluation_optimize',
  5: 'app_evaluation_excellent',
};

const isRatedKey = defineStorageKey('is_rated', parseBoolean, false);
const startCountingAgain = () => setInStorage(appOpenCountKey, 1);

function offerStorePage() {
  showDialog({
    title: strings('rate_dialog_title'),
    message: strings('rate_dialog_message'),
    cancelable: false,
    buttons: {
      negative: { text: strings('rate_dialog_cancel'), onPress: startCountingAgain },
      positive: {
        text: strings('ok'),
        onPress: () => {
          openUrl(appConfig.googlePlayUrl);
          setInStorage(isRatedKey, true);
        },
      },
    },
  });
}

export function AppReviewModal() {
  const dispatch = useAppDispatch();
  const [rating, setRating] = useState(0);
  const [comment, setComment] = useState('');
  useMarkUnsavedInput(comment);
  const close = () => dispatch(closeGlobalModal());
  const question = questions[rating];

  const submit = () => {
    if (rating === 5) offerStorePage();
    else if (rating > 2 || comment.length >= MIN_REASON_LENGTH) startCountingAgain();
    close();
  };

  return (
    <CustomConfirmationDialog
      visible
      dismissable={false}
      accessibilityLabel={strings('app_evaluation_title')}
      neutralText={strings('cancel')}
      onNeutral={close}
      positiveText={strings('review')}
      positiveDisabled={!rating}
      onPositive={submit}
    >
      <View style={styles.content}>
        <TarvikText textAlign="center">{strings('app_evaluation_title')}</TarvikText>
        <TarvikRatingInput value={rating} onChange={setRating} starSize={40} />
        {question && <TarvikText textAlign="center">{strings(question)}</TarvikText>}
        {rating > 0 && rating < 5 && (
          <TarvikTextInput
            value={comment}
            onChangeText={setComment}
            multiline
            numberOfLines={3}
            maxLength={MAX_COMMENT_LENGTH}
            placeholder={strings('enter_here')}
          />
        )}
      </View>
    </CustomConfirmationDialog>
  );
}

const styles = StyleSheet.create({ content: { gap: 12 } });
