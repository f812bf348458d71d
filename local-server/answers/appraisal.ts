import type { Resolvers } from '@/contract/generated/server';
import { refuse, requireUser } from '../context';

export const appraisal: Resolvers = {
  RequestsMutations: {
    newAppraisal: (_, { data }, context) => {
      requireUser(context);
      const files = [data.deed_attachment, data.building_license_attachment, data.other_attachments];
      if (files.some((file) => file && !context.world.files.has(`deeds/${file}`))) {
        throw refuse(context, 'لم يصل أحد المستندات', 'One of the documents has not arrived');
      }
      return true;
    },
    newConsultancy: (_, __, context) => Boolean(requireUser(context)),
  },
};
