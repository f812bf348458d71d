import { randomBytes } from 'node:crypto';
import { type Context, requireUser } from './context';
import type { Person } from './records';
import { escapeHtml, renderSimplePage } from './site';
import type { World } from './world';

interface IdentityVisit {
  person: Person;
  language: Context['language'];
}

const createVisits = () => new Map<string, IdentityVisit>();

/** Returns a URL for the simulated national sign-in page. The URL verifies only the current user. */
export function createIdentityPageUrl(context: Context) {
  const key = randomBytes(12).toString('hex');
  context.world
    .getOrCreate(createVisits)
    .set(key, { person: requireUser(context), language: context.language });
  return `${context.origin}/site/identity/${key}`;
}

const texts = {
  ar: {
    title: 'النفاذ الوطني الموحد',
    question: 'هل هذا الحساب لك؟',
    button: 'تسجيل الدخول',
    done: 'تم التحقق من هويتك، يمكنك العودة إلى التطبيق.',
  },
  en: {
    title: 'National sign-in',
    question: 'Is this account yours?',
    button: 'Sign in',
    done: 'Your identity has been verified. You can go back to the app.',
  },
};

/** Renders the simulated national sign-in. Opening its second page marks the user as verified. */
export function renderIdentityPage(world: World, path: string) {
  const [, key = '', isDone] = /^identity\/(\w+)(\/nic\/iam)?$/.exec(path) ?? [];
  const visit = world.getOrCreate(createVisits).get(key);
  if (!visit) return undefined;
  const { person, language } = visit;
  const { title, question, button, done } = texts[language];
  if (isDone) {
    person.iam_verified = 1;
    return renderSimplePage(title, `<p>${done}</p>`, language);
  }
  // The button uses `location.replace`, so that the browser's Back button skips this page.
  return renderSimplePage(
    title,
    `<p>${question}</p><p><b>${escapeHtml(person.name)}</b></p>
<button onclick="location.replace('/site/identity/${key}/nic/iam')" style="font:inherit;width:100%;padding:.75rem;border:0;border-radius:.5rem;background:#1b6b4f;color:#fff">${button}</button>`,
    language,
  );
}
