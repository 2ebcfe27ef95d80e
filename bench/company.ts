import { createCompany } from '../mock-server/app';
import { getMedian } from './median';

const RUNS = 30;
const orlando = 'latitude=28.538&longitude=-81.379&radius=15';

/** How fast the company answers what a search asks: 200 hotels, and the prices of all of them. */
export async function measureCompany() {
  const company = createCompany();
  const search = `/TQRServices/services/search/getMultiPropertySearch?${orlando}`;
  const found = (await (await company.request(search)).json()) as Found;
  const codes = found.availability.altSell.availability.map(({ hotelCode }) => hotelCode);

  const time = async (title: string, getAddress: (run: number) => string) => {
    const times: number[] = [];
    for (let run = 0; run < RUNS; run += 1) {
      const start = performance.now();
      await (await company.request(getAddress(run))).text();
      times.push(performance.now() - start);
    }
    console.log(`The company, ${title}: ${getMedian(times).toFixed(1)} ms (first ${times[0]?.toFixed(0)} ms)`);
  };
  await time(`${codes.length} hotels found`, () => search);
  // Every run asks for other nights, so that nothing is answered from memory.
  await time('their prices for three nights', (run) => {
    const dates = `stayDateRangeStart=${writeDay(run + 10)}&stayDateRangeEnd=${writeDay(run + 13)}`;
    return `/ZORServices/hotel/availability/summaryRetrieve?hotelCode=${codes.join(',')}&${dates}&adultCount=2`;
  });
}

interface Found {
  availability: { altSell: { availability: { hotelCode: string }[] } };
}

function writeDay(daysFromToday: number): string {
  const day = new Date(Date.now() + daysFromToday * 86_400_000).toISOString().slice(0, 10).split('-');
  return `${day[1]}-${day[2]}-${day[0]}`;
}
