import type { Page } from '@playwright/test';

interface MemberRecord {
  addresses: object[];
  aliases: object[];
  phones: object[];
  preferences: { preferenceRuleDetailCode: string; value: string }[];
}

/** What the company itself holds of a member. */
export async function readRecord(page: Page, email = 'greta@guests.example') {
  const login = await page.request.get(`/mock/login?email=${encodeURIComponent(email)}`);
  const { access_token: token } = (await login.json()) as { access_token: string };
  const headers = { Authorization: `Bearer ${token}` };
  return (
    await page.request.get('/ZORServices/loyalty/V4/member/profile', { headers })
  ).json() as Promise<MemberRecord>;
}

/** What the member has chosen, by the codes. */
export const listChoices = ({ preferences }: MemberRecord): Record<string, string> =>
  Object.fromEntries(preferences.map((row) => [row.preferenceRuleDetailCode, row.value]));
