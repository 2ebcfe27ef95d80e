/** The map's price pins know a symbol for this currency only. */
export const currencyCodes = { USD: 'USD' } as const;

export const AvailabilityStatus = { AVAILABLE: 'Available', UNAVAILABLE: 'UnAvailable' } as const;
