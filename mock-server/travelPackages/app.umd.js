// The travel partner's search form, as far as the app relies on it: the element, its attributes and its messages.
const trip = { origin: 'From', destination: 'To' };
/**
 * Spread last into a category's fields, so that the input for travelers closes the form.
 */
const party = { travelers: 'Travelers' };
/** Where each category's results lie, and what is asked for. A field whose name ends in "Date" is one. */
const categories = {
  hotel_flights: [
    'Hotels + Flights',
    'search/air-hotel',
    { ...trip, checkInDate: 'Check-in', checkOutDate: 'Check-out', ...party },
  ],
  all_inclusive: [
    'All Inclusive',
    'search/air-hotel',
    { ...trip, checkInDate: 'Check-in', checkOutDate: 'Check-out', ...party },
  ],
  cruises: ['Cruises', 'cruise/search', { destination: 'To', departureDate: 'Departure' }],
  flights: ['Flights', 'search/air', { ...trip, departureDate: 'Departure', returnDate: 'Return', ...party }],
  cars: [
    'Cars',
    'search/cars',
    { pickupLocation: 'Pick-up', pickupDate: 'Pick-up date', dropoffDate: 'Drop-off date' },
  ],
  activities: ['Tours & Activities', 'search/activities', { destination: 'To', startDate: 'From', endDate: 'Until' }],
  transfers: [
    'Transfers',
    'search/transfers',
    { pickupLocation: 'Pick-up', pickupDate: 'Date', passengers: 'Passengers' },
  ],
};
/**
 * Read while the script itself runs: `document.currentScript` is null by the time a submit handler
 * is called. Results are then sought on the host that served the script, whatever page holds the
 * element.
 */
const origin = new URL(document.currentScript.src).origin;
/**
 * In a plain browser there is no `ReactNativeWebView`, and the message is quietly dropped.
 */
const tell = (message) => window.ReactNativeWebView?.postMessage(JSON.stringify(message));

/** Stays are the one search whose dates go by another name. */
const toParameter = (name) => name.replace(/^(check(?:In|Out))Date$/, '$1');

/**
 * Turns the filled form into the query of the results page. A `checkInDate` of 2030-05-01 becomes
 * `checkIn=2030-05-01`, while `departureDate` keeps its name. Fields left empty go along with an
 * empty value. "All Inclusive" shares its path with "Hotels + Flights", so only
 * `allInclusive=true` tells the two apart.
 */
function readSearch(form, category) {
  const search = new URLSearchParams();
  for (const [name, value] of new FormData(form)) search.set(toParameter(name), value);
  if (category === 'all_inclusive') search.set('allInclusive', 'true');
  if (category !== 'cruises') search.set('request_source', 'zandoro_widget');
  return search;
}

/**
 * Reads its attributes once, when it is connected; changing them later redraws nothing.
 * `active-tab-item` and each name in `tabs-navigation-order` must be a key of `categories`, or the
 * lookup throws before the form is there.
 */
class SearchWidget extends HTMLElement {
  connectedCallback() {
    const category = this.getAttribute('active-tab-item');
    const [, path, fields] = categories[category];
    const order = this.getAttribute('tabs-navigation-order').split(',');
    this.attachShadow({ mode: 'open' }).innerHTML = `
      <link rel="stylesheet">
      <div class="MuiTabs-root" role="tablist">
        ${order.map((key) => `<button role="tab" aria-selected="${key === category}">${categories[key][0]}</button>`).join('')}
      </div>
      <form>
        ${Object.entries(fields)
          .map(
            ([name, label]) =>
              `<label>${label}<input name="${name}" type="${name.endsWith('Date') ? 'date' : 'text'}"></label>`,
          )
          .join('')}
        <button>Search</button>
      </form>`;
    const styles = this.shadowRoot.querySelector('link');
    // The listener is in place before `href` starts the download, so the load can't be missed. The
    // app hears "widget-ready" only when the styles are in, and not at all if they fail to load.
    styles.addEventListener('load', () => tell({ type: 'widget-ready' }));
    styles.href = this.getAttribute('css-file-url');

    this.shadowRoot.querySelector('form').addEventListener('submit', (event) => {
      event.preventDefault();
      const submitUrl = `${origin}/travel-packages/${path}?${readSearch(event.target, category)}`;
      // Told before the page moves on. A cruise search sends no message, so there the change of
      // address is the only sign of it.
      if (category !== 'cruises') tell({ type: 'search-submitted', submitUrl });
      window.location.assign(submitUrl);
    });
  }
}
// Elements that already stand in the page are connected during this call, so it has to come after
// all the constants that `connectedCallback` reads.
customElements.define('zandoro-search-widget', SearchWidget);
