export type DeviceCalendarEvent = {
  title: string;
  /** ISO 8601. */
  startDate: string;
  endDate: string;
  location?: string;
  allDay?: boolean;
  notes?: string;
};
