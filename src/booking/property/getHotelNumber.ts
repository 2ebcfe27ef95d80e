/**
 * A hotel's telephone number as every phone can dial it. Hotels write theirs for callers of their own country, and from
 * elsewhere that would be somebody else's. A number that can't be read stays as it is.
 */
export async function getHotelNumber(phone: string, countryCode: string | undefined): Promise<string> {
  // The rules of all countries' numbers are large, and few guests call.
  const { toDialableNumber } = await import('@/auth/member/toDialableNumber');
  return toDialableNumber(phone, countryCode) || phone;
}
