/*
 * Drives the form fields, dropdowns and framed web pages of the gallery as a person would, mostly
 * by keyboard. Each test opens one section by its `section` parameter and reads results from what
 * the page shows: alerts, the focus, or the text under a test id. The form test builds up one
 * state from step to step, so its order matters. The frame tests answer requests themselves, so no
 * server has to know those addresses.
 */
import { AxeBuilder } from '@axe-core/playwright';

import { expect, test } from './test';

test.use({ site: 'dist-gallery', mayAskOthers: true });

test('a guest fills in a form: errors are said, corrected, and the form is sent', async ({ page }) => {
  await page.goto('/?section=Forms');
  const send = page.getByRole('button', { name: 'Send' });
  await send.click();
  await expect(page.getByRole('alert')).toHaveText([
    'Please enter your name.',
    'Please choose a state.',
    'Please enter a ZIP code.',
    'Please enter a phone number.',
  ]);
  // After a failed sending the focus belongs on the first faulty field, and its error is also its
  // description, so a screen reader says both together.
  const name = page.getByRole('textbox', { name: 'Name, Required Input' });
  await expect(name).toBeFocused();
  await expect(name).toHaveAccessibleDescription('Please enter your name.');

  await page.keyboard.type('Ada');
  await page.getByRole('combobox', { name: 'State' }).selectOption('Alabama');
  const zip = page.getByRole('textbox', { name: 'ZIP code Input' });
  // The letter is dropped and a dash goes in after five digits: 12x3456 becomes 12345-6. Deleting
  // the 6 has to take the dash along, or 12345- would stay behind.
  await zip.pressSequentially('12x3456');
  await expect(zip).toHaveValue('12345-6');
  await zip.press('Backspace');
  await expect(zip).toHaveValue('12345');
  const phone = page.getByRole('textbox', { name: 'Phone Input' });
  await phone.pressSequentially('213555');
  // Six digits have to go with six presses: brackets, space and dash must not cost a press of
  // their own or come back and block the deletion.
  for (let digit = 0; digit < 6; digit++) await phone.press('Backspace');
  await expect(phone).toHaveValue('');
  await phone.pressSequentially('2134550100');
  // The field now reads (213) 455-0100, and eight steps left put the caret just before the 4.
  // Delete and 5 make it 555-0100, which only works if formatting leaves the caret in its place.
  for (let place = 0; place < '455-0100'.length; place++) await phone.press('ArrowLeft');
  await phone.press('Delete');
  await phone.press('5');
  const password = page.getByRole('textbox', { name: 'Password Input' });
  await password.fill('long enough');
  await expect(password).toHaveAttribute('type', 'password');
  await page.getByRole('button', { name: 'Show password' }).click();
  await expect(password).not.toHaveAttribute('type', 'password');
  await page.getByRole('checkbox', { name: 'I accept the terms' }).press('Space');
  await page.getByRole('radio', { name: 'Phone call' }).press('Enter');
  await expect(page.getByRole('radio', { name: 'Text message' })).not.toBeChecked();
  await expect(page.getByRole('alert')).toHaveCount(0);
  await send.click();
  // The state is sent as its code, not as the name that was picked, while the phone number keeps
  // its formatting.
  expect(JSON.parse((await page.getByTestId('sent').textContent()) ?? '')).toEqual({
    name: 'Ada',
    state: 'AL',
    zip: '12345',
    phone: '(213) 555-0100',
    password: 'long enough',
    terms: true,
    verification: 'phoneCall',
  });
});

test('the first option can be picked at once, with the keyboard too', async ({ page }) => {
  await page.goto('/?section=Choices');
  const kind = page.getByTestId('kind');
  // A select reports no change when its current option is picked again, so Home must not count as
  // chosen before this key.
  await kind.getByRole('combobox').press('H'); // an arrow opens the list on a Mac
  await expect(kind).toContainText('Home');
});

test('a long list is searched in a sheet, and Escape leaves it', async ({ page }) => {
  await page.goto('/?section=Choices');
  const country = page.getByTestId('country');
  await country.press('Enter');
  const sheet = page.getByRole('dialog', { name: 'Country' });
  await expect(sheet.getByRole('textbox', { name: 'Search' })).toBeFocused();
  await page.waitForTimeout(300); // colours are judged once the sheet has come
  expect((await new AxeBuilder({ page }).analyze()).violations.map(({ id }) => id)).toEqual([]);
  await page.keyboard.press('Escape');
  await expect(sheet).toHaveCount(0);
  await expect(country).toBeFocused();

  await country.click();
  // Spaces around the search and the case of its letters must not matter: both Koreas are found.
  await sheet.getByRole('textbox', { name: 'Search' }).fill(' KORea ');
  await expect(sheet.getByRole('button', { name: 'Korea' })).toHaveCount(2);
  await sheet.getByRole('button', { name: 'Korea, Republic of' }).click();
  await expect(country).toContainText('Korea, Republic of');
});

test('countries have their names in the language of the app', async ({ page }) => {
  await page.goto('/?section=Forms&language=de-de');
  const country = page.getByRole('combobox', { name: 'Land' });
  // `nth` counts from zero, so this is the 57th option.
  await expect(country.getByRole('option').nth(56)).toHaveText('Dänemark (+45)');
  await expect(country.getByRole('option').first()).toHaveText('Vereinigte Staaten von Amerika (+1)');
});

test('a page of the company leads on within its frame; what is not encrypted opens outside', async ({
  page,
  context,
}) => {
  // The first page stores a value and the second shows it, which proves that storage lasts from
  // page to page within the frame.
  const pages: Record<string, string> = {
    '/try/first': `<title>First</title><script>localStorage.setItem('kept', 'yes')</script>
      <a href="second?a=1">On</a> <a href="http://elsewhere.example/">Out</a>`,
    '/try/second': `<title>Second</title><p></p>
      <script>document.querySelector('p').textContent = localStorage.getItem('kept')</script>
      <form action="third" method="post"><input name="code" value="1 2"><button>Send</button></form>`,
  };
  // Only a path before any question mark counts. The gallery's own address carries /try/first in
  // its query and would otherwise be answered here too.
  await page.route(/^[^?]*\/try\//, (route) => {
    const request = route.request();
    // A path without an entry, such as /try/third, gets its method and body back as text. Form
    // encoding writes a space as a plus, so "1 2" returns as code=1+2.
    const body = pages[new URL(request.url()).pathname] ?? `<p>${request.method()} ${request.postData()}</p>`;
    return route.fulfill({ body, contentType: 'text/html' });
  });
  // Set on the context, because a route of `page` would not reach the new tab.
  await context.route('http://elsewhere.example/', (route) => route.fulfill({ body: 'Elsewhere' }));
  await page.goto('/?section=WebPages&address=/try/first');
  const frame = page.frameLocator('[data-testid=page]');
  const [tab] = await Promise.all([context.waitForEvent('page'), frame.getByRole('link', { name: 'Out' }).click()]);
  expect(tab.url()).toBe('http://elsewhere.example/');
  await frame.getByRole('link', { name: 'On' }).click();
  await expect(frame.getByText('yes')).toBeVisible();
  await expect(page.getByTitle('Second')).toBeVisible();
  await frame.getByRole('button', { name: 'Send' }).click();
  await expect(frame.getByText('POST code=1+2')).toBeVisible();
});

test('a page inside the app talks with it, and touches nothing of it', async ({ page }) => {
  await page.goto('/?section=WebPages');
  const frame = page.frameLocator('[data-testid=page]');
  await expect(frame.getByRole('heading', { name: 'Terms of use' })).toBeVisible();
  await frame.getByRole('button', { name: 'Accept' }).click();
  await expect(page.getByTestId('message')).toHaveText('accepted first');
  await page.getByRole('button', { name: 'Thank the page' }).click();
  await expect(frame.getByText('Thank you')).toBeVisible();
  // Read in the app's own window, not in the frame: nothing under this key may have got into the
  // app's storage.
  expect(await page.evaluate(() => sessionStorage.getItem('before'))).toBeNull();
});
