import type { Page } from '@playwright/test';

interface MemberRecord {
  addresses: object[];
  aliases: object[];
  phones: object[];
  preferences: { preferenceRuleDetailCode: string; value: string }[];
}

/** What the company itself holds of Greta. */
export async function readRecord(page: Page) {
  const login = await page.request.get('/mock/login?email=greta%40guests.example');
  const { access_token: token } = (await login.json()) as { access_token: string };
  const headers = { Authorization: `Bearer ${token}` };
  return (
    await page.request.get('/ZORServices/loyalty/V4/member/profile', { headers })
  ).json() as Promise<MemberRecord>;
}
