import type { Page } from '@playwright/test';
import { type TranslationKey, translations } from '../app/texts/table';
import {
  type AgreementStatus,
  createAgreements,
  createExternalAgreements,
} from '../local-server/resolvers/agreements/stored';
import type { LocalServer } from '../local-server/server';
import { findAccessibilityIssues } from './accessibility';
import { expect, signInBeforeLoading, test } from './fixtures';

const OWNER = 500000002;
const BROKER = 500000003;

const stages: [AgreementStatus, TranslationKey][] = [
  ['pending_second_acceptance', 'agent_verification_is_waiting_second_part'],
  ['pending_owner_verification', 'agent_verification_owner_verification'],
];

for (const language of ['ar', 'en'] as const) {
  const text = (key: TranslationKey) => translations[key][language].trim();
  const button = (page: Page, name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
  const press = (page: Page, key: TranslationKey) => button(page, text(key)).click();
  const checkAccessibilityAndPress = async (page: Page, key: TranslationKey) => {
    expect.soft(await findAccessibilityIssues(page), key).toEqual([]);
    await press(page, key);
  };
  const choose = (page: Page, name: string) =>
    page.getByRole('radio', { name, exact: true }).filter({ visible: true }).click();
  const fill = (page: Page, key: TranslationKey, value: string) =>
    page
      .getByRole('textbox', { name: text(key), exact: true })
      .filter({ visible: true })
      .fill(value);

  async function openAgreements(page: Page, local: LocalServer, phone: number) {
    const { person } = await signInBeforeLoading(page, local, phone);
    const home = [...local.world.listings.values()].find(
      ({ user_id, daily_rentable }) => user_id === person.user_id && !daily_rentable,
    );
    await page.goto(`/?link=tarviksa://ad/${home?.id}`);
    await press(page, 'agent_verification_agreement');
    return home;
  }

  async function attach(page: Page, label: TranslationKey) {
    await button(page, new RegExp(`^${text(label)}, `)).press('Enter');
    const chooser = page.waitForEvent('filechooser');
    await button(page, text('add_image_from_files')).press('Enter');
    await (await chooser).setFiles('docs/screens.png');
    await expect(button(page, text('delete'))).toBeVisible();
  }

  test.describe(language, () => {
    test.beforeEach(({ page }) =>
      page.addInitScript((lang) => localStorage.setItem('last_language', JSON.stringify(lang)), language),
    );

    test('a broker makes a marketing agreement with another broker', async ({ page, local, server }) => {
      await openAgreements(page, local, BROKER);
      await checkAccessibilityAndPress(page, 'create_new_marketing_agreement');

      await checkAccessibilityAndPress(page, 'next');
      await expect(page.getByText(text('attach_deed_image'))).toBeVisible();
      await fill(page, 'deed_number', '310000000001');
      await press(page, 'next');
      await expect(page.locator(':focus')).toHaveAccessibleName(new RegExp(text('deed_image')));
      await expect(page.locator(':focus')).toHaveAccessibleDescription(text('attach_deed_image'));
      await attach(page, 'deed_image');
      await fill(page, 'id_number', '1044100002');
      await fill(page, 'price', '1250000');
      await checkAccessibilityAndPress(page, 'next');

      await expect(page.getByText(text('agent_verification_waiting_property_verification'))).toBeVisible();
      const [created] = await server.requests('createContract');
      expect(created?.variables).toMatchObject({
        property: { offer_type: 'sale', entire_building: true, property_value: 1250000 },
      });
      const id = local.world.getOrCreate(createAgreements).at(-1)?.id ?? 0;
      const card = button(page, new RegExp(`${text('agent_verification_no')} ${id}`));
      await page.goBack();
      await press(page, 'agent_verification_view');
      await card.click();
      // Wait until the screen has loaded the agreement with its old status.
      await expect(button(page, text('next'))).toBeEnabled();
      await server.setAgreementStatus(id, 'pending_agreement_information');
      await press(page, 'agent_verification_reverification');
      await expect(page.getByText(`312.5 ${text('m2')}`)).toBeVisible();
      await checkAccessibilityAndPress(page, 'next');

      await fill(page, 'address', 'Riyadh');
      await choose(page, text('broker'));
      await choose(page, '2');
      await checkAccessibilityAndPress(page, 'next');

      await choose(page, text('broker'));
      await fill(page, 'full_name', 'Fahad <b>Al-Otaibi</b>');
      await fill(page, 'phone', '0500000006');
      await fill(page, 'address', 'Jeddah');
      await choose(page, text('exclusive'));
      await choose(page, '2.5');
      await expect(page.getByText(/25,000/)).toBeVisible();
      await checkAccessibilityAndPress(page, 'next');

      const draft = page.frameLocator(`iframe[title="${text('agent_verification_contract_review')}"]`);
      await expect(draft.getByText('Fahad <b>Al-Otaibi</b>')).toBeVisible();
      await expect(button(page, text('next'))).toBeDisabled();
      await page.getByRole('checkbox').filter({ visible: true }).click();
      // Don't check accessibility here: the check would wait minutes for the draft's frame, which runs no
      // scripts.
      await press(page, 'next');
      await expect(page.getByText(text('agent_verification_agreement_successfully'))).toBeVisible();
      await expect(page.getByRole('tab', { name: text('for_sale') })).toBeVisible();

      const [drafted] = await server.requests('getDraftHTMLAgreement');
      const [sent] = await server.requests('addContractParties');
      expect(sent?.variables).toEqual(drafted?.variables);
      expect(sent?.variables).toMatchObject({
        contract_id: id,
        contract_info: { broker_commission: 2, second_phone_number: '0500000006', is_exclusive: true },
      });

      await page.goto('/?link=tarviksa://open_hash/brokers_verification');
      for (const [status, label] of stages) {
        await server.setAgreementStatus(id, status);
        await page.reload();
        await expect(card).toContainText(text(label));
      }
      expect.soft(await findAccessibilityIssues(page)).toEqual([]);
      await card.click();
      await expect(page.getByRole('alertdialog').or(page.getByRole('dialog'))).toContainText(
        text('agent_verification_owner_verification'),
      );
      await press(page, 'ok');
      await server.setAgreementStatus(id, 'active');
      await page.reload();
      const document = page.waitForRequest(/\/agents-verification\/[\w-]+\.pdf/);
      await card.click();
      expect((await (await document).response())?.status()).toBe(200);
    });

    test('an owner without a package sees that the service is for subscribers, and can open the list', async ({
      page,
      local,
    }) => {
      await openAgreements(page, local, OWNER);
      await press(page, 'create_new_marketing_agreement');
      await expect(page.getByText(text('service_for_subscribers_only'))).toBeVisible();
      await press(page, 'agent_verification_view');
      await expect(page.getByRole('radio', { name: text('agent_verification_active') })).toBeVisible();
    });

    test('a broker adds an existing agreement to a listing', async ({ page, local }) => {
      const home = await openAgreements(page, local, BROKER);
      await press(page, 'add_existing_marketing_agreement');
      await page.getByRole('textbox', { name: `${text('agreement_id')}*`, exact: true }).fill('778');
      await attach(page, 'agreement_image');
      await press(page, 'delete');
      await page.getByRole('checkbox').filter({ visible: true }).click();
      await checkAccessibilityAndPress(page, 'send');
      await expect(page.getByText(text('agreement_added_successfully'))).toBeVisible();
      const added = local.world.getOrCreate(createExternalAgreements).get(home?.id ?? 0);
      expect(added).toEqual({ delegation_id: '778', delegation_img: '' });
    });
  });
}
