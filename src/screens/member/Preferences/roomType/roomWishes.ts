import { getPreferredCorporateCode } from '@/booking/criteria/preferredCorporateCode';
import type { MemberPreferences } from '@/services/member/types';

/** In the order offered. The place of each is the number of beds by which the company knows it. */
export const roomTypes = ['noPreference', 'oneBed', 'twoBed'] as const;
export type RoomType = (typeof roomTypes)[number];

export interface RoomWishes {
  roomType: RoomType;
  accessibility: boolean;
  smoking: boolean;
  /** "" for none. */
  corporateCode: string;
}

/** What the company keeps of them. */
export interface FilterCriteria {
  BedQuantity: number;
  Smoking: boolean;
  CorpCode: string | null;
  accessible: boolean;
}

export function readRoomWishes(preferences: MemberPreferences): RoomWishes {
  const { BedQuantity = 0, Smoking, accessible } = preferences.FilterCriteria?.[0] ?? {};
  return {
    roomType: roomTypes[Number(BedQuantity)] ?? 'noPreference',
    accessibility: accessible === true,
    smoking: Smoking === true,
    corporateCode: getPreferredCorporateCode(preferences),
  };
}

export const buildFilterCriteria = ({
  roomType,
  accessibility,
  smoking,
  corporateCode,
}: RoomWishes): FilterCriteria => ({
  BedQuantity: roomTypes.indexOf(roomType),
  Smoking: smoking,
  CorpCode: corporateCode || null,
  accessible: accessibility,
});
