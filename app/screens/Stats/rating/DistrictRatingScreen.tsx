/*
 * Builds the form for rating a district: stars, a comment and three groups of yes/no questions.
 * `useForm` holds the answers, and the fields read and write them by name through the shared
 * `form` object. On submit the review is sent first, and the success message and the way back
 * follow when the server has accepted it. The questions come from a list, so a new one needs no
 * change here.
 */
import { addDistrictRating } from '@/app/api/stats';
import {
  type Form,
  FormButtonsGroup,
  FormField,
  FormScreen,
  FormTextInput,
  useForm,
  useShowSuccessAndLeaveForm,
} from '@/app/components/form';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, spacing, TarvikRatingInput, TarvikText } from '@/ui-kit';
import {
  allQuestionsYes,
  type DistrictReviewInput,
  educationServices,
  generalServices,
  medicalServices,
} from './questions';

const MAX_COMMENT_LENGTH = 500;

// Decodes the name of the district, which is URL-encoded if the screen was opened by a link.
function decodeName(name = '') {
  // `decodeURIComponent` throws on a broken escape, such as the lone percent sign in "100%". The
  // name is then shown as it came, and the screen still opens. A missing name becomes an empty
  // string.
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

interface QuestionsProps {
  form: Form<DistrictReviewInput>;
  title: TranslationKey;
  /**
   * The three groups have the same type, so `generalServices` stands for them all here.
   */
  questions: typeof generalServices;
}

/**
 * The `key` of a question is also the name of its form field, so an answer lands in the review
 * without any mapping.
 */
function Questions({ form, title, questions }: QuestionsProps) {
  return (
    <>
      <TarvikText type="subtitle-3" customStyle={spacing.py2}>
        {strings(title)}
      </TarvikText>
      {questions.map(({ key, question, items }) => (
        <FormButtonsGroup
          key={key}
          form={form}
          name={key}
          type="horizontal"
          title={strings(question)}
          items={items.map(({ value, label }) => ({ value, label: strings(label) }))}
          background="white"
          containerStyle={spacing.mb2}
        />
      ))}
    </>
  );
}

/** Form in which residents rate their district. */
export function DistrictRatingScreen() {
  // The screen can be opened without params, and the empty object keeps the destructuring from
  // throwing.
  const { districtId, districtName } = useAppRoute<'DistrictRatingScreen'>().params ?? {};
  const { goBack } = useAppNavigation();
  const endForm = useShowSuccessAndLeaveForm();
  // The district id is in the key, which tells the forms of two districts apart. The defaults fill
  // in the rating, the comment and the questions, so an untouched form can be submitted and then
  // sends a rating of 1 with every answer true.
  const form = useForm<DistrictReviewInput>({
    key: ['addDistrictRating', districtId],
    defaultValues: { rate: 1, comment: '', ...allQuestionsYes },
    // If the request fails, `await` throws and `endForm` isn't reached, so the user stays on the
    // form.
    submit: async (review) => {
      // Without a district id, the server returns an error message, which is shown to the user.
      await addDistrictRating({ district_id: districtId as number, review });
      endForm('district_rating_submit_successfully', goBack);
    },
  });

  return (
    <FormScreen
      form={form}
      title={strings('do_district_rating', { name: decodeName(districtName) })}
      submitTitle={strings('submit')}
      backgroundColor={colors.GRAY_01}
    >
      <FormField form={form} name="rate">
        {({ value, setFieldValue }) => (
          <TarvikRatingInput
            label={strings('district_rating_general')}
            value={value}
            onChange={setFieldValue}
            starSize={40}
          />
        )}
      </FormField>
      <FormTextInput
        form={form}
        name="comment"
        title={`${strings('district_rating_description')}:`}
        placeholder={strings('enter_here')}
        multiline
        numberOfLines={4}
        maxLength={MAX_COMMENT_LENGTH}
      />
      <Questions form={form} title="district_rating_general_services" questions={generalServices} />
      <Questions form={form} title="district_rating_education_services" questions={educationServices} />
      <Questions form={form} title="district_rating_medical_services" questions={medicalServices} />
    </FormScreen>
  );
}
