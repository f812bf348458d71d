/*
 * Offers professional photography and virtual tours for a user's own listings. The queries return
 * prices, examples and texts, and the mutations create unpaid orders through `orderService`. The
 * transaction type in each configuration is the one stored in the order, so it must be sent back
 * when paying.
 */
import type { Resolvers } from '@/contract/generated/server';
import { SUPPORT_ID } from '../chat/parties';
import { requireOwnListing } from '../context';
import { orderService, serviceTransactionTypes } from './orderedServices';

const cities = [21, 18, 66];
/**
 * Used both for the rate shown and for the calculated price, so the two can't drift apart.
 */
const METER_PRICE = 1.5;

const photographyTexts = {
  ar: { description: 'يزور مصور محترف عقارك، وتصلك الصور معدلة وجاهزة للنشر خلال ثلاثة أيام.' },
  en: {
    description:
      'A professional photographer visits your property. You get the edited photos, ready to publish, within three days.',
  },
};

/**
 * The line breaks are part of the text: they separate the introduction, the list of contents and
 * the duration.
 */
const tourTexts = {
  ar: {
    description:
      'جولة يتنقل فيها المشتري بين الغرف كأنه في المكان.\nما تحصل عليه:\nتصوير كل الأدوار\nرابط للجولة في إعلانك\nالمدة: خمسة أيام عمل',
  },
  en: {
    description:
      'A tour in which buyers walk from room to room as if they were there.\nWhat you get:\nPictures of all floors\nA link to the tour in your listing\nReady in: five working days',
  },
};

export const photography: Resolvers = {
  InfoQueries: { virtualToursCities: () => cities },
  ProfessionalPhotographyQueries: {
    // Calls the ownership check first, so the configuration is only built for a listing it
    // accepts.
    getConfigurations: (_, { listing_id }, context) => {
      requireOwnListing(context, listing_id);
      const rooms = ['living-3', 'majlis-2', 'kitchen-5', 'bedroom-4'];
      return {
        enabled: true,
        price: 450,
        examples: rooms.map((room) => `${context.origin}/images/webp/original/props/${room}.jpg`),
        transaction_type: serviceTransactionTypes.photography,
        texts: JSON.stringify(photographyTexts),
        support_user_ids: [SUPPORT_ID],
      };
    },
  },
  VirtualToursQueries: {
    getConfigurations: (_, { listing_id }, context) => {
      requireOwnListing(context, listing_id);
      return {
        enabled: true,
        meter_price: METER_PRICE,
        example_link: `${context.origin}/site/tours/5`,
        transaction_type: serviceTransactionTypes.virtualTour,
        texts: JSON.stringify(tourTexts),
        support_user_ids: [SUPPORT_ID],
      };
    },
    // Multiplies area, floors and rate, then rounds to a whole number: 200 on 2 floors costs 600,
    // and 101 on one floor gives 151.5, rounded to 152.
    getAreaAndPrice: (_, { land_area, floors }) => ({ price: Math.round(land_area * floors * METER_PRICE) }),
  },
  ProfessionalPhotographyMutations: {
    // The returned order's `id` is what the later payment needs as `request_id`.
    create: (_, { data }, context) => {
      requireOwnListing(context, data.listing_id);
      return orderService(context, 'photography');
    },
  },
  VirtualToursMutations: {
    // Stored with type 46, so it can't be paid as photography, which is 45: `payServiceOrder`
    // compares the type too.
    create: (_, { data }, context) => {
      requireOwnListing(context, data.listing_id);
      return orderService(context, 'virtualTour');
    },
  },
};
