export interface CalendarEvent {
  title: string;
  start: Date;
  end: Date;
  isAllDay?: boolean;
  location?: string;
  notes?: string;
}
