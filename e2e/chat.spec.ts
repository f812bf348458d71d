import type { Browser, Page } from '@playwright/test';
import { type TranslationKey, translations } from '../app/texts/table';
import type { LocalServer } from '../local-server/server';
import { expect, signInBeforeLoading, test } from './fixtures';

type Language = 'ar' | 'en';

/** A user with their own browser. */
class Person {
  constructor(
    readonly page: Page,
    private readonly language: Language,
  ) {}

  static async start(browser: Browser, local: LocalServer, phone: number, language: Language, path = '/') {
    const page = await browser.newPage({ baseURL: local.url, permissions: ['geolocation', 'microphone'] });
    await signInBeforeLoading(page, local, phone);
    await page.addInitScript((lang) => localStorage.setItem('last_language', JSON.stringify(lang)), language);
    await page.goto(path);
    return new Person(page, language);
  }

  text = (key: TranslationKey) => translations[key][this.language];
  button = (key: TranslationKey) =>
    this.page.getByRole('button', { name: this.text(key), exact: true }).filter({ visible: true });
  tab = (key: TranslationKey) => this.page.getByRole('tab', { name: this.text(key) });
  field = () => this.page.getByRole('textbox', { name: this.text('hint_enter_message') });
  /** Expects one visible text. Screens below the current one may contain the same text, but hidden. */
  sees = (text: string) => expect(this.page.getByText(text).filter({ visible: true })).toHaveCount(1);

  async write(text: string) {
    await this.field().fill(text);
    await this.button('send').click();
  }

  /** Checks whether a message is on the right half of the screen. */
  async isOnRightHalf(text: string) {
    const box = await this.page.getByText(text).filter({ visible: true }).boundingBox();
    return Number(box?.x) + Number(box?.width) / 2 > Number(this.page.viewportSize()?.width) / 2;
  }
}

const findListingId = (local: LocalServer, phone: number) => {
  const owner = local.world.findByPhone(phone);
  const listing = [...local.world.listings.values()].find(
    ({ user_id, status }) => user_id === owner?.user_id && status === 0,
  );
  if (!listing) throw new Error('There is no such listing');
  return listing.id;
};

const SEEKER = 500000001;
const OWNER = 500000002;
const BROKER = 500000003;

test.use({
  launchOptions: {
    executablePath: process.env.CHROMIUM || undefined,
    args: [
      '--use-angle=swiftshader',
      '--enable-unsafe-swiftshader',
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
    ],
  },
});

test('two users chat about a listing with text and voice messages', async ({ browser, local }) => {
  const id = findListingId(local, OWNER);
  const longName = 'سارة الأحمدي للخدمات العقارية والتسويق وإدارة الأملاك';
  Object.assign(local.world.findByPhone(SEEKER) ?? {}, { name: longName });
  const owner = await Person.start(browser, local, OWNER, 'ar');
  const seeker = await Person.start(browser, local, SEEKER, 'en', `/?link=tarviksa://ad/${id}`);
  await seeker.button('chat').first().click();
  await expect(seeker.field()).toHaveValue(`In regard of ad number #${id}`);
  await seeker.field().focus();
  await seeker.page.keyboard.type(', hello');
  await expect(seeker.field()).toHaveValue(`In regard of ad number #${id}, hello`);
  await expect(owner.tab('chat')).toContainText('1');

  await seeker.button('send').click();
  await expect(owner.tab('chat')).toHaveAccessibleName(
    new RegExp(owner.text('unread_messages').replace('{{count}}', '2')),
  );
  await owner.tab('chat').click();
  const rows = owner.page.getByRole('button', { name: `#${id}` });
  await expect(rows.first()).toContainText(longName);
  await expect(rows.first().getByText(/^\d{4}\//)).toBeInViewport({ ratio: 1 });
  await rows.first().click();
  await owner.write('أهلًا، تفضلي');
  await seeker.sees('أهلًا، تفضلي');
  expect(await owner.isOnRightHalf('أهلًا، تفضلي')).toBe(false);
  expect(await seeker.isOnRightHalf('أهلًا، تفضلي')).toBe(false);
  expect(await seeker.isOnRightHalf('In regard of')).toBe(true);

  await owner.button('record_voice').click();
  // Record at least 3 seconds, so that the test can see the message playing.
  await expect(owner.page.getByText(/^00:0[3-9]$/)).toBeVisible();
  await owner.button('send').click();
  for (const person of [owner, seeker]) {
    await person.button('play').click();
    await expect(person.button('pause')).toBeVisible();
    await expect(person.button('play')).toBeVisible();
  }
  await owner.page.close();
  await seeker.page.close();
});

test('a message written offline is sent once, and messages that arrive on other screens are not lost', async ({
  browser,
  local,
  server,
}) => {
  const seeker = await Person.start(
    browser,
    local,
    SEEKER,
    'ar',
    `/?link=tarviksa://ad/${findListingId(local, OWNER)}`,
  );
  const owner = { from: OWNER, to: SEEKER };
  await seeker.button('chat').first().click();
  await seeker.write('first');
  await seeker.sees('first');

  await seeker.page.context().setOffline(true);
  const texts = ['second', 'third', 'fourth', 'fifth'];
  for (const text of texts) {
    await seeker.write(text);
    const row = seeker.page.getByText(`${seeker.text('message_not_sent')}: ${text}`);
    // The list above the input has room for three rows.
    await expect(row).toBeInViewport({ ratio: 1 });
  }
  await seeker.page.context().setOffline(false);
  await server.chat('/chat/write', { ...owner, content: `see #${findListingId(local, BROKER)}` });
  await seeker.sees('see');
  for (const text of texts) {
    await seeker.button('retry').first().click();
    await expect(seeker.page.getByText(text, { exact: true })).toBeVisible();
  }

  await seeker.page.getByRole('link', { name: '#' }).last().click();
  await expect(seeker.field()).toBeHidden();
  // From the linked listing, open the chat with its broker, then go back.
  await seeker.button('chat').first().click();
  await expect(seeker.field()).toHaveValue(/#/);
  await expect(seeker.page.getByText('second').filter({ visible: true })).toBeHidden();
  await seeker.page.goBack();
  await expect(seeker.field()).toBeHidden();
  await server.chat('/chat/write', { ...owner, content: 'meanwhile' });
  await seeker.page.goBack();
  await seeker.sees('meanwhile');
  await server.chat('/chat/write', { ...owner, content: 'afterwards' });
  await seeker.sees('afterwards');
  await seeker.sees('second');
  await seeker.page.close();
});
