/*
 * Keeps the public questions and answers of each listing. The first access to a listing's
 * questions generates its samples, and from then on the same array in the world is read and
 * changed by all queries and mutations. The array runs from newest to oldest, which paging and new
 * questions both rely on. Answering and deleting find the listing through the question's id and
 * then compare the user with the advertiser or asker.
 */
import { randomUUID } from 'node:crypto';
import type { ListingComment, Resolvers } from '@/contract/generated/server';
import { type Context, localizedError, requireListing, requireUser } from '../context';
import { createRandom } from '../random';
import { memoizeById, type World } from '../world';

const HOUR = 3600 * 1000;

/**
 * Pairs of question and answer. Samples are taken from the front, so a count of 3 gives the first
 * three.
 */
const sampleQuestions = [
  ['هل السعر قابل للتفاوض؟', 'نعم، بعد المعاينة.'],
  ['هل العقار ما زال متاحًا؟', 'نعم، ما زال متاحًا.'],
  ['متى يمكن المعاينة؟', 'يوميًا بعد صلاة العصر.'],
  ['كم تبعد أقرب مدرسة؟', 'حوالي خمس دقائق بالسيارة.'],
  ['هل يوجد موقف خاص؟', ''],
  ['هل تقبلون الدفع على دفعات؟', 'دفعتان في السنة.'],
  ['كم عمر العقار بالضبط؟', ''],
] as const;

/**
 * Memoized because callers change the returned array in place. If it were built anew on each call,
 * added, answered and deleted questions would be lost.
 */
const createQuestions = (world: World) =>
  memoizeById((id): ListingComment[] => {
    // The seed depends only on the listing's id. The draws below happen in a fixed order, so
    // adding or removing one changes the samples that come after it.
    const random = createRandom(id * 17);
    random.next();
    // The defaults let an id without a listing through without an error.
    const { user_id = 0, create_time = 0 } = world.listings.get(id) ?? {};
    const owner = world.people.get(user_id);
    // Listings that aren't samples start without questions, and so do some of the samples.
    const count = world.isSample(id) && random.chance(0.5) ? random.integer(1, sampleQuestions.length) : 0;
    const comments = sampleQuestions.slice(0, count).map(([comment, answer], index) => {
      const asker = world.people.get(100001 + random.integer(10, 2500));
      // Each further question lies 40 hours deeper in the past: the first is 3 to 30 hours old,
      // the second 43 to 70. These ranges don't overlap, so the list is sorted from newest to
      // oldest whatever the draws are.
      const created_at = Date.now() - (index * 40 + random.integer(3, 30)) * HOUR;
      return {
        comment_id: `${id}-${index}`,
        listing_id: id,
        commenter_name: asker?.name,
        commenter_img: asker?.img,
        created_by: asker?.user_id,
        comment,
        created_at,
        ...(answer && {
          answer,
          answered_at: created_at + HOUR,
          answered_by: owner?.user_id,
          answered_by_name: owner?.name,
          answered_by_img: owner?.img,
        }),
      };
    });
    // Drops questions that would be older than the listing itself. `create_time` is in seconds and
    // `created_at` in milliseconds, hence the factor.
    return comments.filter(({ created_at }) => created_at > create_time * 1000);
  });
const getQuestions = (world: World, id: number) => world.getOrCreate(createQuestions)(id);

// A question's id starts with the listing's id.
function requireQuestion(context: Context, comment_id: string) {
  // `parseInt` stops at the first hyphen, so both `1234-0` and `1234-` followed by a UUID give
  // listing 1234.
  const listing = requireListing(context, Number.parseInt(comment_id, 10));
  const all = getQuestions(context.world, listing.id);
  const question = all.find((question) => question.comment_id === comment_id);
  if (!question) throw localizedError(context, 'السؤال غير موجود', 'Question not found');
  const user = requireUser(context);
  // Both the listing's user and the employee assigned to it count as the advertiser.
  const isOwner = [listing.user_id, listing.employee_user_id].includes(user.user_id);
  // Returns the stored array and question, not copies, so that callers can change them directly.
  return { all, question, user, isOwner };
}

export const listingQuestions: Resolvers = {
  ListingCommentQueries: {
    getListingComments: (_, { listing_id, page_size, last_comment_id }, { world }) => {
      const all = getQuestions(world, listing_id);
      // Continues after the last question the client has: if that one is at index 4, the page
      // starts at 5. An id that isn't found gives -1, so the list starts again at 0.
      const from = last_comment_id
        ? all.findIndex(({ comment_id }) => comment_id === last_comment_id) + 1
        : 0;
      return { comments: all.slice(from, from + page_size), total: all.length };
    },
  },
  ListingCommentMutations: {
    addComment: (_, { comment, listing_id }, context) => {
      const user = requireUser(context);
      const listing = requireListing(context, listing_id);
      if (!user.iam_verified) {
        throw localizedError(context, 'يجب توثيق الحساب عبر النفاذ الوطني', 'Verify your identity first');
      }
      // Only an explicit false closes the questions. A listing without this setting accepts them.
      if (listing.comments_enabled === false)
        throw localizedError(context, 'الأسئلة مغلقة', 'Questions are closed');
      if (!comment.trim()) throw localizedError(context, 'اكتب سؤالك', 'Write your question');
      // The id must start with the listing's id and a hyphen, because `requireQuestion` reads the
      // listing from it.
      const question: ListingComment = {
        comment_id: `${listing_id}-${randomUUID()}`,
        listing_id,
        commenter_name: user.name,
        commenter_img: user.img,
        created_by: user.user_id,
        comment,
        created_at: Date.now(),
      };
      // Goes to the front to keep the newest question first.
      getQuestions(context.world, listing_id).unshift(question);
      return question;
    },
    deleteComment: (_, { comment_id }, context) => {
      const { all, question, user, isOwner } = requireQuestion(context, comment_id);
      // The advertiser can delete any question on the listing, other users only their own.
      if (!isOwner && question.created_by !== user.user_id) {
        throw localizedError(context, 'هذا السؤال ليس لك', "This isn't your question");
      }
      // Takes the question out of the stored array. The result is a copy whose text is replaced by
      // a notice.
      all.splice(all.indexOf(question), 1);
      return {
        ...question,
        comment: context.language === 'ar' ? 'حُذف السؤال' : 'Question deleted',
        answer: null,
      };
    },
    addAnswer: (_, { comment_id, answer }, context) => {
      const { question, user, isOwner } = requireQuestion(context, comment_id);
      if (!isOwner) throw localizedError(context, 'يجيب المعلن فقط', 'Only the advertiser can answer');
      // Changes the stored question, so later reads include the answer. Answering again replaces
      // the earlier answer.
      return Object.assign(question, {
        answer,
        answered_at: Date.now(),
        answered_by: user.user_id,
        answered_by_name: user.name,
        answered_by_img: user.img,
      });
    },
  },
};
