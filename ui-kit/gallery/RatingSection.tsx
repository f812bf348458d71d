import { RatingPercentage, TarvikRatingInput, UserRatingCard } from '../rating';
import { say } from './say';

export function RatingSection() {
  return (
    <>
      <TarvikRatingInput label={say('قيّم الحي', 'Rate the district')} value={4} onChange={() => {}} />
      <RatingPercentage label={say('الخدمات', 'Services')} value={74} background="gray" />
      <RatingPercentage label={say('الهدوء', 'Quiet')} value={50} background="gray" />
      <RatingPercentage label={say('المواقف', 'Parking')} value={15} background="gray" />
      <UserRatingCard
        value={90}
        date="2024 / 3 / 5"
        background="gray"
        comment={say('حي هادئ وقريب من كل الخدمات.', 'Quiet, and close to everything.')}
      />
    </>
  );
}
