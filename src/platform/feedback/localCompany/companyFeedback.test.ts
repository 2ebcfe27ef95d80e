import { createCompany } from '../../../../mock-server/app';
import { companyFeedback } from './companyFeedback';

const mockShowPage = jest.fn<Promise<void>, [string]>();
jest.mock('./showPage', () => ({ showPage: (address: string) => mockShowPage(address) }));

const company = createCompany();

beforeEach(() => {
  globalThis.fetch = async (...request) => company.request(...(request as [string, RequestInit?]));
});

const answer = (address = '') => {
  const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
  return company.request(address, { method: 'POST', headers, body: 'rating=4&comment=Quiet+%26+clean' });
};

test('the company files a guest’s answers under the stay, and the next survey under none', async () => {
  const about = { propertyCode: '87041', propertyName: 'Zürich & Söhne', itineraryNumber: '' };
  companyFeedback.setParameters(about);
  await companyFeedback.showForm('27968');
  await companyFeedback.showForm('28861');
  const [[stay], [app]] = mockShowPage.mock.calls as [[string], [string]];
  expect(await (await company.request(stay)).text()).toMatch(/How Was Your Stay\?.*Zürich &amp; Söhne/s);
  await answer(stay);
  await answer(app);
  expect(await (await company.request('/mock/surveys')).json()).toEqual({
    surveys: [
      { form: '27968', about, rating: 4, comment: 'Quiet & clean' },
      { form: '28861', about: {}, rating: 4, comment: 'Quiet & clean' },
    ],
  });
});

test('a form that nobody has written is a failure, not an empty page', async () => {
  mockShowPage.mockClear();
  await expect(companyFeedback.showForm('1')).rejects.toThrow('404');
  expect(mockShowPage).not.toHaveBeenCalled();
});
