import { randomBytes } from 'node:crypto';
import { type Context, requireUser } from './context';
import type { Person } from './records';
import { asText, cardPage } from './site';
import type { World } from './world';

interface Visit {
  person: Person;
  language: Context['language'];
}

const createVisits = () => new Map<string, Visit>();

/** Plays the state's sign-in. Its address belongs to the user who asked for it. */
export function openIdentityPage(context: Context) {
  const key = randomBytes(12).toString('hex');
  context.world.keep(createVisits).set(key, { person: requireUser(context), language: context.language });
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

/** Whoever reaches the second page is verified. */
export function identityPage(world: World, path: string) {
  const [, key = '', isDone] = /^identity\/(\w+)(\/nic\/iam)?$/.exec(path) ?? [];
  const visit = world.keep(createVisits).get(key);
  if (!visit) return undefined;
  const { person, language } = visit;
  const { title, question, button, done } = texts[language];
  if (isDone) {
    person.iam_verified = 1;
    return cardPage(title, `<p>${done}</p>`, language);
  }
  // A page that replaces this one leaves no step of its own to the browser's back button.
  return cardPage(
    title,
    `<p>${question}</p><p><b>${asText(person.name)}</b></p>
<button onclick="location.replace('/site/identity/${key}/nic/iam')" style="font:inherit;width:100%;padding:.75rem;border:0;border-radius:.5rem;background:#1b6b4f;color:#fff">${button}</button>`,
    language,
  );
}
