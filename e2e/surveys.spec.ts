import { tap } from './bookRoom';
import { expect, test } from './test';

test.beforeEach(({ company }) => company.reset());

test('a survey keeps what was written until it has arrived, and Back closes it', async ({ page }) => {
  await page.goto('/?skipSplash=true&e2eMockEmail=greta%40guests.example');
  await page.getByRole('tab', { name: 'Account' }).click();
  await tap(page, 'help-support-app-info');
  const feedback = page.getByTestId('app-info-leave-feedback');
  await feedback.click();
  const survey = page.frameLocator('dialog iframe');
  await survey.getByText('4', { exact: true }).click();
  await survey.getByRole('textbox').fill('Quick & clear');

  await page.request.post('/mock/trouble', { data: { path: '/surveys', kind: 'httpError', times: 1 } });
  await survey.getByRole('button', { name: 'Send' }).click();
  await expect(survey.getByRole('alert')).toHaveText('That didn’t work. Please try again.');
  await survey.getByRole('button', { name: 'Send' }).click();
  await expect(survey.getByRole('heading', { name: 'Thank You!' })).toBeVisible();
  const { surveys } = (await (await page.request.get('/mock/surveys')).json()) as { surveys: object[] };
  expect(surveys).toEqual([{ form: '24383', about: {}, rating: 4, comment: 'Quick & clear' }]);

  await page.goBack();
  await expect(page.locator('dialog')).toHaveCount(0);
  await expect(feedback).toBeVisible();
  await page.goBack();
  await expect(feedback).toBeHidden();
});
