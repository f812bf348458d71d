import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { useUnsavedInput } from '@/app/core/navigation';
import { aFlag } from '@/app/core/shapes';
import { setInStorage, storageKey } from '@/app/core/storage';
import { useAppDispatch } from '@/app/core/store';
import { closeGlobalModal, openTimesKey } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import {
  CustomConfirmationDialog,
  showDialog,
  TarvikRatingInput,
  TarvikText,
  TarvikTextInput,
} from '@/ui-kit';

const LONGEST_COMMENT = 500;
const SHORTEST_REASON = 4;

const questions: Record<number, TranslationKey> = {
  1: 'app_evaluation_reasons',
  2: 'app_evaluation_reasons',
  3: 'app_evaluation_optimize',
  4: 'app_evaluation_optimize',
  5: 'app_evaluation_excellent',
};

const isRatedKey = storageKey('is_rated', aFlag, false);
const startCountingAgain = () => setInStorage(openTimesKey, 1);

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
  useUnsavedInput(comment);
  const close = () => dispatch(closeGlobalModal());
  const question = questions[rating];

  const submit = () => {
    if (rating === 5) offerStorePage();
    else if (rating > 2 || comment.length >= SHORTEST_REASON) startCountingAgain();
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
            maxLength={LONGEST_COMMENT}
            placeholder={strings('enter_here')}
          />
        )}
      </View>
    </CustomConfirmationDialog>
  );
}

const styles = StyleSheet.create({ content: { gap: 12 } });
