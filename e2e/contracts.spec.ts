import type { Page } from '@playwright/test';
import type { TranslationKey } from '../app/texts/table';
import { faults } from './faults';
import { expect, signInBefore, test } from './fixtures';
import { speaker } from './speaker';

const OWNER = 500000002;
const deed = { name: 'deed.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4\n%%EOF\n') };

const parties = {
  ejar_contract_lessor_id_number: '1044100002',
  ejar_contract_commercial_lessor_phone: '0500000002',
  ejar_contract_tenant_id_number: '1044100001',
  ejar_contract_commercial_tenant_phone: '0500000001',
};

for (const language of ['ar', 'en'] as const) {
  const { text, button, fill, choose, villaOf, chooseService, openService } = speaker(language);
  const next = async (page: Page) => {
    expect.soft(await faults(page)).toEqual([]);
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

  async function begin(page: Page, kind: 'residential' | 'commercial') {
    await page.getByRole('radio', { name: new RegExp(`^${text(`${kind}_contract`)}`, 'i') }).click();
    await next(page);
  }

  const field = (page: Page, key: TranslationKey) =>
    page.getByRole('textbox', { name: text(key), exact: true }).filter({ visible: true });

  /** From the price of a contract to the choice of its kind. */
  async function goBackToChoice(page: Page) {
    await page.goBack();
    await expect(field(page, 'ejar_contract_lessor_id_number')).toBeVisible();
    await page.goBack();
    await expect(page.getByRole('radio').filter({ visible: true }).first()).toBeVisible();
  }

  async function fillCommercial(page: Page, unit: string) {
    await begin(page, 'commercial');
    await fillAll(page, parties);
    for (const party of ['lessor', 'tenant'] as const) {
      const address = `ejar_contract_commercial_${party}_address` as const;
      for (const part of ['city', 'district', 'street', 'building_no'] as const) {
        const name = `${text(address)}, ${text(`${address}_${part}`)}`;
        await page.getByRole('textbox', { name, exact: true }).fill('12');
      }
    }
    await next(page);
    await choose(page, 'ejar_contract_payment_cycle');
    await fillAll(page, {
      ejar_contract_yearly_rent: '120000',
      ejar_contract_commercial_deposit_amount: '10000',
      ejar_contract_commercial_starting_days: '60',
      ejar_contract_commercial_ending_days: '90',
    });
    await next(page);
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
      await signInBefore(page, local, OWNER);
      await page.addInitScript(
        (lang) => localStorage.setItem('last_language', JSON.stringify(lang)),
        language,
      );
    });

    test('an owner pays for a contract of a home, fills it in and sends it', async ({
      page,
      local,
      server,
    }) => {
      await openService(page, local, 'ejar');
      await button(page, text('pay_contract_fees')).click();
      await button(page, text('residential_contract')).click();
      await next(page);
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
      await begin(page, 'residential');
      await next(page);
      await expect(page.getByText(text('field_error_required'))).toHaveCount(4);
      await fillAll(page, parties);
      await next(page);
      await choose(page, 'ejar_contract_payment_cycle', 'ArrowDown');
      await fillAll(page, {
        ejar_contract_yearly_rent: '48000',
        ejar_contract_fine_cost: '50',
        ejar_contract_insurance_cost: '2000',
      });
      await next(page);
      await attach(page, 'ejar_contract_attach_deed_image');
      await fillAll(page, {
        ejar_contract_building_number: '7421',
        ejar_contract_building_additional_number: '3310',
        ejar_contract_building_postal_code: '12345',
        ejar_contract_unit_number: '4',
      });
      await next(page);
      await next(page);

      await expect(page.getByText(text('contract_sent'))).toBeVisible();
      await expect(page.getByRole('tab', { name: text('for_sale') })).toBeVisible();
      const sent = await server.requests('Requests.residentialRentContract');
      expect(sent.map(({ variables }) => variables)).toMatchObject([
        {
          contract: { owner_type: 'owner', payment_cycle: 'quarterly', yearly_rent: 48000, unit_number: '4' },
        },
      ]);
    });

    test('a contract that is begun on a home from a link has its own price, and leaves the first one its', async ({
      page,
      local,
      server,
    }) => {
      const rent = field(page, 'ejar_contract_yearly_rent');
      const fillParties = async () => {
        await begin(page, 'residential');
        await fillAll(page, parties);
        await next(page);
      };
      await page.goto('/?link=tarviksa://open_hash/ejar_contracts');
      await fillParties();
      await rent.fill('48000');

      await server.tell('link', { url: `tarviksa://ad/${villaOf(local)}` });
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

    test('a contract begun while another one is on its way keeps what was typed, and is sent after it', async ({
      page,
      server,
    }) => {
      const sent = () => server.requests('Requests.commercialRentContract');
      const unit = field(page, 'ejar_contract_unit_number');
      await page.goto('/?link=tarviksa://open_hash/ejar_contracts');
      await fillCommercial(page, '3');
      const answer = await server.hold('commercialRentContract');
      await next(page);
      await expect.poll(sent).toHaveLength(1);

      await page.goBack();
      await expect(field(page, 'ejar_contract_yearly_rent')).toBeVisible();
      await goBackToChoice(page);
      await fillCommercial(page, '4');
      await expect(button(page, text('next'))).toBeDisabled();
      await answer();
      await expect(page.getByText(text('contract_sent'))).toBeVisible();
      await expect(unit).toHaveValue('4');
      expect(await sent()).toHaveLength(1);
      await next(page);

      await expect(page.getByRole('tab', { name: text('for_sale') })).toBeVisible();
      const rest = { commercial_property_type: 'office', area: 1250, ac_split: 0 };
      expect((await sent()).map(({ variables }) => variables)).toMatchObject([
        { contract: { ...rest, unit_number: 3 } },
        { contract: { ...rest, unit_number: 4 } },
      ]);
    });
  });
}
