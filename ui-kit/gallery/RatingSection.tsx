import { RatingPercentage, TarvikRatingInput, UserRatingCard } from '../rating';
import { localized } from './localized';

export function RatingSection() {
  return (
    <>
      <TarvikRatingInput label={localized('قيّم الحي', 'Rate the district')} value={4} onChange={() => {}} />
      <RatingPercentage label={localized('الخدمات', 'Services')} value={74} background="gray" />
      <RatingPercentage label={localized('الهدوء', 'Quiet')} value={50} background="gray" />
      <RatingPercentage label={localized('المواقف', 'Parking')} value={15} background="gray" />
      <UserRatingCard
        value={90}
        date="2024 / 3 / 5"
        background="gray"
        comment={localized('حي هادئ وقريب من كل الخدمات.', 'Quiet, and close to everything.')}
      />
    </>
  );
}
