/** Browsers have all that phones need to be taught. */
export const polyfills = [];
