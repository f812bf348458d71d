/*
 * Accepts reports about listings, calls and users, and stores reviews of users. Reports are only
 * checked: the sender must be signed in and the target must exist. A review changes the reviewed
 * user's list in place and then updates the average on that person's record.
 */
import type { Resolvers } from '@/contract/generated/server';
import { localizedError, requireListing, requireUser } from '../context';
import { nowInSeconds } from '../world';
import { getReviews } from './users';

export const reports: Resolvers = {
  ReportMutations: {
    // Throws if the listing can't be found. The report itself isn't stored.
    create: (_, { id }, context) => {
      requireUser(context);
      requireListing(context, id);
      return true;
    },
    reportAnnoyingCall: (_, { listing_id }, context) => {
      requireUser(context);
      requireListing(context, listing_id);
      return true;
    },
    registerGeneralUserReport: (_, { reported_user_id }, context) => {
      requireUser(context);
      if (context.world.people.has(reported_user_id)) return true;
      throw localizedError(context, 'المستخدم غير موجود', 'User not found');
    },
  },
  ReviewMutations: {
    create: (_, { user_id, content, value, reason }, context) => {
      const { user_id: reviewer_id } = requireUser(context);
      const person = context.world.people.get(user_id);
      if (!person) throw localizedError(context, 'المستخدم غير موجود', 'User not found');
      // Users can't raise their own average.
      if (user_id === reviewer_id)
        throw localizedError(context, 'لا يمكنك تقييم نفسك', "You can't review yourself");
      if (value && (value < 1 || value > 5)) {
        throw localizedError(context, 'يجب أن يكون التقييم بين 1 و5', 'The rating must be between 1 and 5');
      }
      const all = getReviews(context.world, user_id);
      // Each reviewer has at most one review per user, so a new review replaces the earlier one
      // and moves to the front.
      const earlier = all.findIndex((review) => review.reviewer_id === reviewer_id);
      if (earlier >= 0) all.splice(earlier, 1);
      const time = nowInSeconds();
      // Ids continue from the highest one in the list. For user 12, the first review gets 1201,
      // and if the highest is 1207, the next gets 1208.
      all.unshift({
        review_id: Math.max(user_id * 100, ...all.map(({ review_id }) => review_id)) + 1,
        reviewer_id,
        content,
        value,
        reason,
        create_time: time,
        last_update: time,
      });
      // Computed over the whole list after the change. Ratings of 5, 4 and 4 average 4.33, which
      // is stored as 4.3.
      const sum = all.reduce((total, review) => total + (review.value ?? 0), 0);
      person.review = Math.round((sum / all.length) * 10) / 10;
      return true;
    },
  },
};
