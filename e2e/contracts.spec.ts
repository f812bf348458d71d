import type { Page } from '@playwright/test';
import type { TranslationKey } from '../app/texts/table';
import { findAccessibilityIssues } from './accessibility';
import { expect, signInBeforeLoading, test } from './fixtures';
import { createScreenActions } from './screenActions';

const OWNER = 500000002;
const deed = { name: 'deed.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4\n%%EOF\n') };

const parties = {
  ejar_contract_lessor_id_number: '1044100002',
  ejar_contract_commercial_lessor_phone: '0500000002',
  ejar_contract_tenant_id_number: '1044100001',
  ejar_contract_commercial_tenant_phone: '0500000001',
};

for (const language of ['ar', 'en'] as const) {
  const { text, button, fill, choose, findVilla, chooseService, openService } = createScreenActions(language);
  const checkAccessibilityAndContinue = async (page: Page) => {
    expect.soft(await findAccessibilityIssues(page)).toEqual([]);
    await button(page, text('next')).click();
  };
  const fillAll = async (page: Page, values: Partial<Record<TranslationKey, string>>) => {
    for (const [key, value] of Object.entries(values)) await fill(page, key as TranslationKey, value);
  };

  async function attach(page: Page, label: TranslationKey) {
    await button(page, new RegExp(`^${text(label)}`)).click();
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'PDF').click();
    await (await chooser).setFiles(deed);
  }

  async function startContract(page: Page, kind: 'residential' | 'commercial') {
    await page.getByRole('radio', { name: new RegExp(`^${text(`${kind}_contract`)}`, 'i') }).click();
    await checkAccessibilityAndContinue(page);
  }

  const field = (page: Page, key: TranslationKey) =>
    page.getByRole('textbox', { name: text(key), exact: true }).filter({ visible: true });

  /** Goes back from the price step to the choice of the contract type. */
  async function goBackToChoice(page: Page) {
    await page.goBack();
    await expect(field(page, 'ejar_contract_lessor_id_number')).toBeVisible();
    await page.goBack();
    await expect(page.getByRole('radio').filter({ visible: true }).first()).toBeVisible();
  }

  async function fillCommercial(page: Page, unit: string) {
    await startContract(page, 'commercial');
    await fillAll(page, parties);
    for (const party of ['lessor', 'tenant'] as const) {
      const address = `ejar_contract_commercial_${party}_address` as const;
      for (const part of ['city', 'district', 'street', 'building_no'] as const) {
        const name = `${text(address)}, ${text(`${address}_${part}`)}`;
        await page.getByRole('textbox', { name, exact: true }).fill('12');
      }
    }
    await checkAccessibilityAndContinue(page);
    await choose(page, 'ejar_contract_payment_cycle');
    await fillAll(page, {
      ejar_contract_yearly_rent: '120000',
      ejar_contract_commercial_deposit_amount: '10000',
      ejar_contract_commercial_starting_days: '60',
      ejar_contract_commercial_ending_days: '90',
    });
    await checkAccessibilityAndContinue(page);
    await attach(page, 'ejar_contract_attach_deed_image');
    await attach(page, 'ejar_contract_commercial_attach_commercial_registration');
    await choose(page, 'ejar_contract_property_type', 'ArrowDown', 'ArrowDown');
    await fillAll(page, {
      ejar_contract_commercial_unite_area: '1250',
      ejar_contract_commercial_front_length: '12',
      ejar_contract_unit_number: unit,
    });
  }

  test.describe(language, () => {
    test.beforeEach(async ({ page, local }) => {
      await signInBeforeLoading(page, local, OWNER);
      await page.addInitScript(
        (lang) => localStorage.setItem('last_language', JSON.stringify(lang)),
        language,
      );
    });

    test('an owner pays for a residential contract, fills it in and submits it', async ({
      page,
      local,
      server,
    }) => {
      await openService(page, local, 'ejar');
      await button(page, text('pay_contract_fees')).click();
      await button(page, text('residential_contract')).click();
      await checkAccessibilityAndContinue(page);
      await page.getByRole('radio', { name: text('bank_card') }).click();
      await fillAll(page, {
        card_number: '4111111111111111',
        expiration_date: '4001',
        card_security_code: '737',
      });
      await button(page, text('pay')).click();
      await expect(page.getByText(text('payment_success_title'))).toBeVisible();
      await button(page, text('continue')).click();

      await page.getByRole('tab', { name: text('services') }).click();
      await button(page, text('lease_contracts')).click();
      await startContract(page, 'residential');
      await checkAccessibilityAndContinue(page);
      await expect(page.getByText(text('field_error_required'))).toHaveCount(4);
      await fillAll(page, parties);
      await checkAccessibilityAndContinue(page);
      await choose(page, 'ejar_contract_payment_cycle', 'ArrowDown');
      await fillAll(page, {
        ejar_contract_yearly_rent: '48000',
        ejar_contract_fine_cost: '50',
        ejar_contract_insurance_cost: '2000',
      });
      await checkAccessibilityAndContinue(page);
      await attach(page, 'ejar_contract_attach_deed_image');
      await fillAll(page, {
        ejar_contract_building_number: '7421',
        ejar_contract_building_additional_number: '3310',
        ejar_contract_building_postal_code: '12345',
        ejar_contract_unit_number: '4',
      });
      await checkAccessibilityAndContinue(page);
      await checkAccessibilityAndContinue(page);

      await expect(page.getByText(text('contract_sent'))).toBeVisible();
      await expect(page.getByRole('tab', { name: text('for_sale') })).toBeVisible();
      const sent = await server.requests('Requests.residentialRentContract');
      expect(sent.map(({ variables }) => variables)).toMatchObject([
        {
          contract: { owner_type: 'owner', payment_cycle: 'quarterly', yearly_rent: 48000, unit_number: '4' },
        },
      ]);
    });

    test('a contract started from a linked listing has its own price, and the first contract keeps its price', async ({
      page,
      local,
      server,
    }) => {
      const rent = field(page, 'ejar_contract_yearly_rent');
      const fillParties = async () => {
        await startContract(page, 'residential');
        await fillAll(page, parties);
        await checkAccessibilityAndContinue(page);
      };
      await page.goto('/?link=tarviksa://open_hash/ejar_contracts');
      await fillParties();
      await rent.fill('48000');

      await server.simulateEvent('link', { url: `tarviksa://ad/${findVilla(local)}` });
      await expect(rent).toBeHidden();
      await chooseService(page, 'ejar');
      await fillParties();
      await expect(rent).toHaveValue('');

      await goBackToChoice(page);
      await page.goBack();
      await expect(button(page, text('ejar'))).toBeVisible();
      await page.goBack();
      await expect(rent).toHaveValue('48,000');
    });

    test('a contract filled in while another is being sent keeps its input, and can be sent afterwards', async ({
      page,
      server,
    }) => {
      const sent = () => server.requests('Requests.commercialRentContract');
      const unit = field(page, 'ejar_contract_unit_number');
      await page.goto('/?link=tarviksa://open_hash/ejar_contracts');
      await fillCommercial(page, '3');
      const releaseCommercialRentContract = await server.hold('commercialRentContract');
      await checkAccessibilityAndContinue(page);
      await expect.poll(sent).toHaveLength(1);

      await page.goBack();
      await expect(field(page, 'ejar_contract_yearly_rent')).toBeVisible();
      await goBackToChoice(page);
      await fillCommercial(page, '4');
      await expect(button(page, text('next'))).toBeDisabled();
      await releaseCommercialRentContract();
      await expect(page.getByText(text('contract_sent'))).toBeVisible();
      await expect(unit).toHaveValue('4');
      expect(await sent()).toHaveLength(1);
      await checkAccessibilityAndContinue(page);

      await expect(page.getByRole('tab', { name: text('for_sale') })).toBeVisible();
      const commonValues = { commercial_property_type: 'office', area: 1250, ac_split: 0 };
      expect((await sent()).map(({ variables }) => variables)).toMatchObject([
        { contract: { ...commonValues, unit_number: 3 } },
        { contract: { ...commonValues, unit_number: 4 } },
      ]);
    });
  });
}
