import { type TranslationKey, translations } from '../app/texts/table';
import { calendarArabicLocal, calendarEnglishLocal } from '../ui-kit/calendar/locales';
import { expect, signInBeforeLoading, swipe, test } from './fixtures';

const BROKER = 500000003;
// Start in December, to test a reminder in the next year.
const thisYear = new Date().getFullYear();
const december = new Date(thisYear, 11, 20, 12);

for (const language of ['ar', 'en'] as const) {
  const text = (key: TranslationKey) => translations[key][language];
  const isArabic = language === 'ar';

  test.describe(language, () => {
    test.beforeEach(async ({ page, local }) => {
      await signInBeforeLoading(page, local, BROKER);
      await page.addInitScript(
        (lang) => localStorage.setItem('last_language', JSON.stringify(lang)),
        language,
      );
    });

    test('a new client is found by phone number, and the calendar shows the reminder', async ({
      page,
      server,
    }) => {
      const button = (name: string | RegExp) =>
        page.getByRole('button', { name, exact: true }).filter({ visible: true });
      const press = (key: TranslationKey) => button(text(key)).first().click();
      const choose = (key: TranslationKey) =>
        page.getByRole('radio', { name: text(key), exact: true }).click();
      const type = (key: TranslationKey, value: string) =>
        page.getByLabel(text(key), { exact: true }).fill(value);
      const turn = async (wheel: string, ...keys: string[]) => {
        await page.getByRole('slider', { name: wheel }).focus();
        for (const key of keys) await page.keyboard.press(key);
      };
      // PageDown moves the wheel by five rows.
      const down = (rows: number) => [
        'Home',
        ...Array.from({ length: Math.floor(rows / 5) }, () => 'PageDown'),
        ...Array.from({ length: rows % 5 }, () => 'ArrowDown'),
      ];

      await page.clock.install({ time: december });
      await page.goto('/');
      await page.getByRole('tab', { name: text('my_profile') }).click();
      await page.getByText(text('my_clients'), { exact: true }).click();
      await press('new_client');
      await press('submit');
      await expect(page.getByText(text('field_error_required'))).toHaveCount(3);
      await choose('ejar_contract_commercial_unit_type_other');
      await type('crm_client_phone', '0512345678');
      await type('crm_client_name', 'Huda');
      await type('crm_client_next_step', 'Visit');
      await choose('yes');
      await button(new RegExp(`^${text('remind_time')}`)).click();
      await turn(isArabic ? 'اليوم' : 'Day', ...down(9));
      await turn(isArabic ? 'الشهر' : 'Month', 'Home');
      await turn(isArabic ? 'السنة' : 'Year', 'End');
      await press('ok');
      await turn(isArabic ? 'الساعة' : 'Hour', ...down(8));
      await turn(isArabic ? 'الدقيقة' : 'Minute', ...down(30));
      await turn('AM / PM', 'End');
      await press('ok');
      await press('submit');
      await expect(page.getByText(text('crm_new_client_success'))).toBeVisible();
      const row = button(/Huda/);
      await expect(row).toContainText('0512345678');

      await press('enter_client_number');
      await page.getByPlaceholder(text('enter_client_number')).fill('512345678');
      await expect(page.getByRole('button', { name: /05/ }).filter({ visible: true })).toHaveCount(1);
      await expect(row).toBeVisible();
      await button(isArabic ? 'رجوع' : 'Back').click();

      await press('tasks');
      await button(isArabic ? 'الشهر التالي' : 'Next month').click();
      const { monthNames } = isArabic ? calendarArabicLocal : calendarEnglishLocal;
      await button(`10 ${monthNames[0]} ${thisYear + 1}`).click();
      await expect(page.getByText(`10-Jan-${thisYear + 1} 09:30 PM`)).toBeVisible();
      const done = page.getByRole('checkbox', { name: `${text('done')}, Visit` });
      await done.click();
      await expect(done).toBeChecked();
      await expect.poll(() => server.requests('updateTask')).toHaveLength(1);
    });

    test('swiping a row shows a button that deletes the client', async ({ page }) => {
      await page.goto('/?link=tarviksa://open_hash/my_clients');
      const rows = page.getByRole('button', { name: /05/ }).filter({ visible: true });
      const first = await rows.first().innerText();
      const box = await rows.first().boundingBox();
      if (!box) throw new Error('The row is not visible');
      const remove = page.getByRole('button', { name: text('delete'), exact: true }).first();
      const middle = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
      await swipe(page, middle, isArabic ? 150 : -150);
      await remove.click();
      await page.getByRole('button', { name: text('yes'), exact: true }).click();
      await expect(rows.first()).not.toHaveText(first);

      // The row's hidden buttons also appear when the Tab key moves the focus to them.
      await expect(page.getByRole('dialog')).toHaveCount(0);
      await rows.first().focus();
      await page.keyboard.press('Tab');
      const archive = page.getByRole('button', { name: text('archive'), exact: true }).first();
      await expect(archive).toBeFocused();
      await expect
        .poll(() =>
          archive.evaluate((element) => {
            const { x, y, width, height } = element.getBoundingClientRect();
            return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
          }),
        )
        .toBe(true);
    });

    test('an update can have a picture, which can be removed', async ({ page, server }) => {
      await page.goto('/?link=tarviksa://open_hash/my_clients');
      await page.getByRole('button', { name: /05/ }).filter({ visible: true }).first().click();
      const add = page.getByRole('button', { name: text('new_update'), exact: true });
      await add.click();
      const sheet = page.getByRole('dialog');
      await sheet.getByLabel(text('text')).fill('Called');
      await page.keyboard.press('Escape');
      await expect(sheet).toHaveCount(0);
      await add.click();
      await expect(sheet.getByLabel(text('text'))).toHaveValue('Called');
      await sheet.getByRole('button', { name: `${text('image')}, ` }).click();
      const chooser = page.waitForEvent('filechooser');
      await page.getByRole('button', { name: text('add_image_from_files'), exact: true }).click();
      await (await chooser).setFiles('docs/screens.png');
      await expect(sheet.getByRole('button', { name: text('delete') })).toBeVisible();
      await sheet.getByRole('button', { name: text('new_update'), exact: true }).click();
      await expect(page.getByText(text('crm_new_task_update_success'))).toBeVisible();
      const picture = page.getByRole('img', { name: text('image') }).first();
      await expect(picture).toBeVisible();
      const [added] = await server.requests('addTaskUpdate');
      expect(added?.variables).toMatchObject({
        title: 'Called',
        img: expect.stringMatching(/jpg$/),
        remind_time: 0,
      });

      await page
        .getByRole('button', { name: new RegExp(`^${text('edit')} `) })
        .first()
        .click();
      await sheet.getByRole('button', { name: translations.delete[language] }).click();
      await sheet.getByRole('button', { name: text('edit'), exact: true }).click();
      await expect(picture).toHaveCount(0);
      const [changed] = await server.requests('changeTaskUpdate');
      expect(changed?.variables).toMatchObject({ img: '', remind_time: 0 });
    });
  });
}
