export { RatingPercentage } from './RatingPercentage';
export { TarvikRatingInput } from './TarvikRatingInput';
export { TarvikStarRating } from './TarvikStarRating';
export { UserRatingCard } from './UserRatingCard';
