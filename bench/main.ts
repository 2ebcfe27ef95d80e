import { measureBooking } from './booking';
import { measureCalendar } from './calendar';
import { measureCompany } from './company';
import { measureHotel } from './hotel';
import { measureResults } from './results';
import { measureReviews } from './reviews';
import { measureRooms } from './rooms';
import { measureActivity, measureHome, measurePastStays } from './scrolls';
import { measureSlowGuest } from './slowGuest';
import { measureStart } from './start';
import { measureStay } from './stay';

/** `npm run bench`: prints what was measured, beside a yardstick of the same run. `npm run bench start` runs one part. */
const parts = {
  company: measureCompany,
  start: measureStart,
  home: measureHome,
  calendar: measureCalendar,
  results: measureResults,
  hotel: measureHotel,
  reviews: measureReviews,
  rooms: measureRooms,
  booking: measureBooking,
  pastStays: measurePastStays,
  stay: measureStay,
  activity: measureActivity,
  slowGuest: measureSlowGuest,
};

async function measure(chosen: string[]) {
  for (const [name, measurePart] of Object.entries(parts)) {
    if (chosen.length === 0 || chosen.includes(name)) await measurePart();
  }
}

void measure(process.argv.slice(2));
