import type { Locator, Page } from '@playwright/test';

import { listChoices, readRecord } from './readRecord';
import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

/** Typed as a guest does: the fields shape what they get. */
const fill = async (page: Page, texts: Record<string, string>) => {
  for (const [label, text] of Object.entries(texts)) {
    await page.getByRole('textbox', { name: label }).first().pressSequentially(text);
  }
};
const chooseCountry = async (page: Page, search: string, name: string) => {
  await page.getByTestId('enrollment-screen-country-dropdown').click();
  await page.getByRole('textbox', { name: search }).fill(name);
  await page.getByText(name, { exact: true }).click();
};

/** On the company's own page, which the app shows. */
const proveNumber = async (page: Page, join: Locator) => {
  await join.click();
  const verification = page.frameLocator('iframe');
  await verification.getByLabel('Verification code').fill('123456');
  await verification.getByRole('button', { name: 'Verify' }).click();
  await verification.getByRole('button', { name: 'Go to my account' }).click();
};

test('a guest joins from the account, tells everything, and is back there as a member', async ({ page }) => {
  const addresses: string[] = [];
  page.on('request', (request) => addresses.push(request.url()));
  await page.goto('/?skipSplash=true');
  await page.getByRole('tab', { name: 'Sign In' }).click();
  await page.getByRole('button', { name: 'Join For Free' }).click();

  const join = page.getByRole('button', { name: 'Join Now' });
  await expect(page.getByText('Enter Your First Name')).toBeVisible();
  await fill(page, { 'First Name': 'Ida', 'Last Name': "O'Moss" });
  await chooseCountry(page, 'Search', 'United States');
  await fill(page, { 'Zip/Postal Code': '328011234', 'Phone Number': '4075550142', Email: 'ida@guests.example' });
  await fill(page, { Password: 'Orchard7', 'Confirm Password': 'Orchard7' });
  await page.getByRole('combobox', { name: 'Phone Type' }).selectOption('Work');

  await page.getByRole('checkbox', { name: 'Add Street Address?' }).click();
  await fill(page, { 'Street Address Line 1': '5 Mill Lane', 'Street Address Line 2': 'Flat 2', City: 'Orlando' });
  await page.getByRole('combobox', { name: 'Address Type' }).selectOption('business');
  await page.getByRole('combobox', { name: 'State/Province' }).selectOption('FL');
  await page.getByRole('checkbox', { name: 'Do You Travel for Business?' }).click();
  await page.getByRole('combobox', { name: 'Customer Type' }).selectOption('TA');

  await page.getByRole('checkbox', { name: 'Text messages' }).click();
  await expect(join).toBeDisabled();
  await page.getByRole('checkbox', { name: 'Programme terms' }).click();
  await proveNumber(page, join);

  await expect(page.getByRole('heading', { name: 'Hi, Ida!' })).toBeVisible();
  const ida = await readRecord(page, 'ida@guests.example');
  expect({ ...ida, preferences: listChoices(ida) }).toMatchObject({
    firstName: 'Ida',
    lastName: "O'Moss",
    addresses: [
      {
        typeCode: 'Business',
        address1: '5 Mill Lane',
        address2: 'Flat 2',
        city: 'Orlando',
        stateCode: 'FL',
        countryCode: 'US',
        zip: '328011234',
      },
    ],
    phones: [{ phoneNumber: '+14075550142', typeCode: 'Work' }],
    preferences: {
      CP_ZR_MARKETING: 'false',
      CP_3RD_PARTY_MARKETING: 'false',
      CP_ZR_SMS: 'true',
      CP_LANG_PREF: 'en-us',
      BUSTRAVTYPE: 'Travel Advisor',
    },
  });
  const kept = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage, history.state]));
  const reported = await (await page.request.get('/mock/events')).text();
  expect(reported).toContain('enrollment');
  expect(addresses.join() + kept + reported).not.toMatch(/Orchard7|123456|mfa-\d|oob-/);
});

test.describe('in German', () => {
  test.use({ locale: 'de-DE' });

  test('a guest in Germany joins from the splash, after a slip and a lost connection', async ({ page }) => {
    await page.goto('/');
    await expect(page.getByText('Länder.')).toBeVisible();
    await page.getByRole('button', { name: 'Weiter' }).click();
    await expect(page.getByText('Digitalen Schlüssel nutzen')).toBeVisible();
    await page.getByRole('button', { name: 'Weiter' }).click();
    await page.getByRole('button', { name: 'Kostenlos beitreten' }).click();

    await fill(page, { Vorname: 'Jörg', Nachname: 'Weiß' });
    await chooseCountry(page, 'Suchen', 'Deutschland');
    await fill(page, { Stadt: 'Köln' });
    await page.getByRole('combobox', { name: 'Land', exact: true }).selectOption('DE');
    await fill(page, { Telefonnummer: '0221 1234567', 'E-Mail': 'greta@guests.example' });
    await fill(page, { Passwort: 'Rheinau7', 'Passwort bestätigen': 'Rheinau7' });
    await page.getByRole('radio', { name: 'Anruf' }).click();
    await page.getByRole('checkbox', { name: 'Teilnahmebedingungen' }).click();
    await page.getByRole('checkbox', { name: 'Verwendung meiner Daten' }).click();
    await page.getByRole('checkbox', { name: 'Neues von Zandoro Rewards' }).click();

    const join = page.getByRole('button', { name: 'Jetzt beitreten' });
    await join.click();
    const trouble = page.getByTestId('toast-text');
    await expect(trouble).toHaveText('Diese E-Mail-Adresse wird schon verwendet.');
    await page.getByRole('textbox', { name: 'E-Mail' }).fill('joerg@guests.example');
    const path = '/ZORServices/loyalty/V4/member/enroll';
    await page.request.post('/mock/trouble', { data: { path, kind: 'refused' } });
    await join.click();
    await expect(trouble).toHaveText('Ein unbekannter Fehler ist aufgetreten');
    await page.request.delete('/mock/trouble');
    await proveNumber(page, join);

    await expect(page.getByRole('tab', { name: 'Konto' })).toBeVisible();
    const joerg = await readRecord(page, 'joerg@guests.example');
    expect({ ...joerg, preferences: listChoices(joerg) }).toMatchObject({
      firstName: 'Jörg',
      addresses: [{ city: 'Köln', countryCode: 'DE', zip: '' }],
      phones: [{ phoneNumber: '+492211234567' }],
      preferences: { CP_ZR_MARKETING: 'true', CP_3RD_PARTY_MARKETING: 'false', CP_LANG_PREF: 'de-de' },
    });
  });
});
