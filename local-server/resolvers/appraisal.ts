/*
 * Accepts appraisal and consultancy requests from signed-in users without storing them here; for
 * an appraisal, the attachments are first passed to the check for uploaded deeds.
 */
import type { Resolvers } from '@/contract/generated/server';
import { requireUser } from '../context';
import { requireUploadedDeeds } from './deeds';

export const appraisal: Resolvers = {
  RequestsMutations: {
    newAppraisal: (_, { data }, context) => {
      requireUser(context);
      requireUploadedDeeds(context, [
        data.deed_attachment,
        data.building_license_attachment,
        data.other_attachments,
      ]);
      return true;
    },
    newConsultancy: (_, __, context) => Boolean(requireUser(context)),
  },
};
