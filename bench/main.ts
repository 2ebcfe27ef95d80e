import { measureCalendar } from './calendar';
import { measureCompany } from './company';
import { measureResults } from './results';
import { measureStart } from './start';

/** `npm run bench`: prints what was measured, beside a yardstick of the same run. `npm run bench start` runs one part. */
const parts = { company: measureCompany, start: measureStart, calendar: measureCalendar, results: measureResults };

async function measure(chosen: string[]) {
  for (const [name, measurePart] of Object.entries(parts)) {
    if (chosen.length === 0 || chosen.includes(name)) await measurePart();
  }
}

void measure(process.argv.slice(2));
