export interface CalendarEvent {
  /** Stays the same when the event changes: a calendar then replaces its entry. */
  id?: string;
  title: string;
  /** What the clocks at the event's place show then, as if that were here. */
  start: Date;
  end: Date;
  /** Of that place, such as "Asia/Tokyo", where it is known. */
  timeZone?: string;
  location?: string;
  notes?: string;
}
