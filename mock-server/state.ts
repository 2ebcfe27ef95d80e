import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

import type { ActivityTransaction } from '@/services/member/types';

import type { StayRecord } from './guestMessaging/stayRecord';
import { creditStay } from './world/activity';
import { enrol, makeMemberNumber, makeSampleMembers, type Member, type Newcomer } from './world/members';
import { findPlan } from './world/ratePlans';
import { getStayState, type Reservation } from './world/reservations';
import { makeSampleActivity } from './world/sampleActivity';
import { makeSampleStays } from './world/sampleStays';

/**
 * What guests have changed. The sample members and their stays follow from today's date, so only what differs from
 * them is kept, in one file.
 */

const VERSION = 3;

/** What a member has written to member services. */
export type Message = { from: string; to: string; subject: string; body: string };

/** What a guest has answered in a survey, and what the app has told about it. */
export type Survey = { form: string; about: { [name: string]: string }; rating: number; comment: string };

/** What was answered to an order, by the id that the app gave it. */
type Orders = { [orderId: string]: object };

type Kept = {
  version: number;
  serial: number;
  orders?: Orders;
  messages?: Message[];
  surveys?: Survey[];
  stayRecords?: { [confirmation: string]: StayRecord };
  members: { [number: string]: Member };
  reservations: { [confirmation: string]: Reservation };
};

const makeEmpty = (): Kept => ({ version: VERSION, serial: 100_000, members: {}, reservations: {} });

function isKept(value: unknown): value is Kept {
  const kept = value as Kept | null;
  return kept?.version === VERSION && typeof kept.members === 'object' && typeof kept.reservations === 'object';
}

/** A file that can't be read is put aside rather than overwritten. */
function readKept(file: string | undefined, say: (line: string) => void): Kept {
  if (!file || !existsSync(file)) return makeEmpty();
  try {
    const value: unknown = JSON.parse(readFileSync(file, 'utf8'));
    if (isKept(value)) return value;
  } catch {
    // Falls through to the new beginning below.
  }
  renameSync(file, `${file}.unreadable`);
  say(`The state in ${file} could not be read. It was put aside, and the company begins anew.`);
  return makeEmpty();
}

/** Written beside and then renamed: a stop in the middle leaves the old file whole. */
function writeKept(file: string, kept: Kept): void {
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(`${file}.new`, JSON.stringify(kept));
  renameSync(`${file}.new`, file);
}

export type State = ReturnType<typeof createState>;

type Options = { file?: string; getToday: () => number; say: (line: string) => void };

export function createState({ file, getToday, say }: Options) {
  let kept = readKept(file, say);
  let sampleDay = Number.NaN;
  let members = new Map<string, Member>();
  let reservations = new Map<string, Reservation>();
  let sampleActivity = new Map<string, ActivityTransaction[]>();
  /** Booked rooms by hotel, then by room and night: most hotels have none, and that must be quick to see. */
  let booked = new Map<string, Map<string, number>>();

  const countNights = (reservation: Reservation, change: 1 | -1) => {
    if (reservation.cancellation) return;
    const nights = booked.get(reservation.hotelCode) ?? new Map<string, number>();
    booked.set(reservation.hotelCode, nights);
    for (let day = reservation.checkIn; day < reservation.checkIn + reservation.nights; day += 1) {
      const key = `${reservation.roomId}/${day}`;
      nights.set(key, (nights.get(key) ?? 0) + change);
    }
  };

  const rebuild = () => {
    sampleDay = getToday();
    const samples = makeSampleMembers(sampleDay);
    const stays = samples.flatMap((member) => makeSampleStays(member, sampleDay));
    const listStays = ({ number }: Member) => stays.filter(({ memberNumber }) => memberNumber === number);
    members = new Map(samples.map((member) => [member.number, member]));
    sampleActivity = new Map(
      samples.map((member) => [member.number, makeSampleActivity(member, listStays(member), sampleDay)]),
    );
    for (const member of Object.values(kept.members)) members.set(member.number, member);
    releaseHeldRooms();
    reservations = new Map(stays.map((stay) => [stay.confirmation, stay]));
    for (const stay of Object.values(kept.reservations)) reservations.set(stay.confirmation, stay);
    booked = new Map();
    for (const reservation of reservations.values()) countNights(reservation, 1);
    creditEndedStays();
  };

  /** Nobody has come for them: the hotel has given them to others. */
  const releaseHeldRooms = () => {
    for (const stay of Object.values(kept.reservations)) {
      const { confirmation, planCode, checkIn, cancellation } = stay;
      const isHeld = findPlan(planCode)?.isHeldWithoutCard && !cancellation;
      if (!isHeld || checkIn >= sampleDay || kept.stayRecords?.[confirmation]?.checkInDetails?.submittedAt) continue;
      kept.reservations[confirmation] = { ...stay, cancellation: { number: `${confirmation}X`, on: checkIn } };
    }
  };

  /** What guests have booked counts once it is over. The sample's own stays are in its members' figures already. */
  const creditEndedStays = () => {
    for (const stay of Object.values(kept.reservations)) {
      const member = members.get(stay.memberNumber);
      if (!member || stay.isCredited || getStayState(stay, sampleDay) !== 'past') continue;
      const credited = { ...stay, isCredited: true } as const;
      kept.reservations[stay.confirmation] = credited;
      reservations.set(stay.confirmation, credited);
      const richer = creditStay(member, stay);
      kept.members[member.number] = richer;
      members.set(member.number, richer);
    }
  };

  /** The sample's stays move on with the day. */
  const refresh = () => {
    if (sampleDay !== getToday()) rebuild();
  };
  const save = () => {
    if (file) writeKept(file, kept);
  };

  rebuild();

  return {
    countBooked: (hotelCode: string, roomId: string, day: number): number =>
      booked.get(hotelCode)?.get(`${roomId}/${day}`) ?? 0,
    refresh,
    listMembers: (): Member[] => [...members.values()],
    findMember: (number: string): Member | undefined => members.get(number),
    /** By the address that a member has now, else by the one with which a member has joined. */
    findMemberByEmail: (email: string): Member | undefined => {
      const wanted = email.trim().toLowerCase();
      const owner = [...members.values()].find(({ emails }) =>
        emails.some((own) => own.email.toLowerCase() === wanted),
      );
      return owner ?? members.get(makeMemberNumber(email));
    },
    saveMember: (member: Member): void => {
      members.set(member.number, member);
      kept.members[member.number] = member;
      save();
    },
    enrol(email: string, told?: Newcomer, number?: string): Member {
      const newcomer = enrol(email.trim(), getToday(), told);
      const member = { ...newcomer, number: number ?? newcomer.number };
      this.saveMember(member);
      return member;
    },
    /** All that has made the member's balance what it is. */
    listActivity: ({ number, activity }: Member): ActivityTransaction[] => [
      ...activity,
      ...(sampleActivity.get(number) ?? []),
    ],
    findReservation(confirmation: string): Reservation | undefined {
      const reservation = reservations.get(confirmation.trim().toUpperCase());
      return reservation?.isForgotten ? undefined : reservation;
    },
    listReservations: (memberNumber: string): Reservation[] =>
      [...reservations.values()].filter((stay) => stay.memberNumber === memberNumber && !stay.isForgotten),
    saveReservation: (reservation: Reservation): void => {
      const previous = reservations.get(reservation.confirmation);
      if (previous) countNights(previous, -1);
      countNights(reservation, 1);
      reservations.set(reservation.confirmation, reservation);
      kept.reservations[reservation.confirmation] = reservation;
      save();
    },
    findOrder: (orderId: string): object | undefined => kept.orders?.[orderId],
    saveOrder: (orderId: string, answer: object): void => {
      kept.orders = { ...kept.orders, [orderId]: answer };
      save();
    },
    listMessages: (): readonly Message[] => kept.messages ?? [],
    saveMessage: (message: Message): void => {
      kept.messages = [...(kept.messages ?? []), message];
      save();
    },
    listSurveys: (): readonly Survey[] => kept.surveys ?? [],
    saveSurvey: (survey: Survey): void => {
      kept.surveys = [...(kept.surveys ?? []), survey];
      save();
    },
    findStayRecord: (confirmation: string): StayRecord | undefined => kept.stayRecords?.[confirmation],
    saveStayRecord: (confirmation: string, record: StayRecord): void => {
      kept.stayRecords = { ...kept.stayRecords, [confirmation]: record };
      save();
    },
    takeSerial: (): number => {
      kept.serial += 1;
      return kept.serial;
    },
    /** Nobody gets a confirmation number that an app has seen before: it would take the new stay for the old one. */
    beginAnew: (): void => {
      kept = { ...makeEmpty(), serial: kept.serial };
      rebuild();
      save();
    },
  };
}
