import { createBilingualPdf } from '../../guides';
import { formatSaudiDate, type World } from '../../world';
import { getAgreementArticles, getAgreementTitle } from './draft';
import { createAgreements } from './stored';

/** Creates the PDF of an accepted agreement. Returns undefined if no agreement has this file name. */
export function createAgreementPdf(world: World, fileName: string) {
  const agreement = world.getOrCreate(createAgreements).find(({ uuid }) => fileName === `${uuid}.pdf`);
  if (!agreement?.terms) return undefined;
  const { id, agreedAt = 0, terms } = agreement;
  // Within Arabic text, a date with hyphens would be shown in the wrong order.
  const date = formatSaudiDate(agreedAt).replaceAll('-', '/');
  return createBilingualPdf({
    ar: {
      title: `${getAgreementTitle('ar')} رقم ${id}`,
      sections: [
        ...getAgreementArticles('ar', world, agreement, terms),
        ['الموافقة', `حُررت في ${date}، ووافق عليها الطرفان إلكترونيًا`],
      ],
    },
    en: {
      title: `${getAgreementTitle('en')} ${id}`,
      sections: [
        ...getAgreementArticles('en', world, agreement, terms),
        ['Acceptance', `Written on ${date} and accepted online by both parties`],
      ],
    },
  });
}
