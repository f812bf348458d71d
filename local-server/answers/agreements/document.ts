import { writeDocument } from '../../guides';
import { dateOf, type World } from '../../world';
import { articlesOf, titleOf } from './draft';
import { createAgreements } from './stored';

/** The agreement as both parties have accepted it. */
export function agreementDocument(world: World, name: string) {
  const agreement = world.keep(createAgreements).find(({ uuid }) => name === `${uuid}.pdf`);
  if (!agreement?.terms) return undefined;
  const { id, agreedAt = 0, terms } = agreement;
  // With slashes its parts keep their order between Arabic words.
  const date = dateOf(agreedAt).replaceAll('-', '/');
  return writeDocument({
    ar: {
      title: `${titleOf('ar')} رقم ${id}`,
      sections: [
        ...articlesOf('ar', world, agreement, terms),
        ['الموافقة', `حُررت في ${date}، ووافق عليها الطرفان إلكترونيًا`],
      ],
    },
    en: {
      title: `${titleOf('en')} ${id}`,
      sections: [
        ...articlesOf('en', world, agreement, terms),
        ['Acceptance', `Written on ${date} and accepted online by both parties`],
      ],
    },
  });
}
