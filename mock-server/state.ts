import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

import { enrol, makeSampleMembers, type Member } from './world/members';
import { makeSampleStays, type Reservation } from './world/reservations';

/**
 * What guests have changed. The sample members and their stays follow from today's date, so only what differs from
 * them is kept, in one file.
 */

const VERSION = 1;

type Kept = {
  version: number;
  serial: number;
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
  /** Booked rooms by hotel, then by room and night: most hotels have none, and that must be quick to see. */
  let booked = new Map<string, Map<string, number>>();

  const countNights = (reservation: Reservation, change: 1 | -1) => {
    if (reservation.cancellation) return;
    const nights = booked.get(reservation.hotelCode) ?? new Map<string, number>();
    booked.set(reservation.hotelCode, nights);
    for (let day = reservation.checkIn; day < reservation.checkIn + reservation.nights; day += 1) {
      const key = `${reservation.roomCode}/${day}`;
      nights.set(key, (nights.get(key) ?? 0) + change);
    }
  };

  const rebuild = () => {
    sampleDay = getToday();
    const samples = makeSampleMembers(sampleDay);
    const stays = samples.flatMap((member) => makeSampleStays(member, sampleDay));
    members = new Map(samples.map((member) => [member.number, member]));
    for (const member of Object.values(kept.members)) members.set(member.number, member);
    reservations = new Map(stays.map((stay) => [stay.confirmation, stay]));
    for (const stay of Object.values(kept.reservations)) reservations.set(stay.confirmation, stay);
    booked = new Map();
    for (const reservation of reservations.values()) countNights(reservation, 1);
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
    countBooked: (hotelCode: string, roomCode: string, day: number): number =>
      booked.get(hotelCode)?.get(`${roomCode}/${day}`) ?? 0,
    refresh,
    listMembers: (): Member[] => [...members.values()],
    findMember: (number: string): Member | undefined => members.get(number),
    findMemberByEmail: (email: string): Member | undefined => {
      const wanted = email.trim().toLowerCase();
      return [...members.values()].find((member) => member.emails.some((own) => own.email.toLowerCase() === wanted));
    },
    saveMember: (member: Member): void => {
      members.set(member.number, member);
      kept.members[member.number] = member;
      save();
    },
    enrol(email: string, names?: { firstName?: string; lastName?: string }): Member {
      const member = enrol(email.trim(), getToday(), names);
      this.saveMember(member);
      return member;
    },
    findReservation: (confirmation: string): Reservation | undefined =>
      reservations.get(confirmation.trim().toUpperCase()),
    listReservations: (memberNumber: string): Reservation[] =>
      [...reservations.values()].filter((reservation) => reservation.memberNumber === memberNumber),
    saveReservation: (reservation: Reservation): void => {
      const previous = reservations.get(reservation.confirmation);
      if (previous) countNights(previous, -1);
      countNights(reservation, 1);
      reservations.set(reservation.confirmation, reservation);
      kept.reservations[reservation.confirmation] = reservation;
      save();
    },
    takeSerial: (): number => {
      kept.serial += 1;
      return kept.serial;
    },
    beginAnew: (): void => {
      kept = makeEmpty();
      rebuild();
      save();
    },
  };
}
