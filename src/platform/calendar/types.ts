export interface CalendarEvent {
  /** Stays the same when the event changes: a calendar then replaces its entry. */
  id?: string;
  title: string;
  start: Date;
  end: Date;
  location?: string;
  notes?: string;
}
