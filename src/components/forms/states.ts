export interface StateRow {
  /** The country's key, an underscore and the region's own code. */
  abbrev: string;
  state: string;
}

/** The regions of the three countries whose addresses name one. */
export const STATES: readonly StateRow[] = [
  { abbrev: 'US_AL', state: 'Alabama' },
  { abbrev: 'US_AK', state: 'Alaska' },
  { abbrev: 'US_AS', state: 'American Samoa' },
  { abbrev: 'US_AZ', state: 'Arizona' },
  { abbrev: 'US_AR', state: 'Arkansas' },
  { abbrev: 'US_CA', state: 'California' },
  { abbrev: 'US_CO', state: 'Colorado' },
  { abbrev: 'US_CT', state: 'Connecticut' },
  { abbrev: 'US_DE', state: 'Delaware' },
  { abbrev: 'US_DC', state: 'District of Columbia' },
  { abbrev: 'US_FL', state: 'Florida' },
  { abbrev: 'US_GA', state: 'Georgia' },
  { abbrev: 'US_GU', state: 'Guam' },
  { abbrev: 'US_HI', state: 'Hawaii' },
  { abbrev: 'US_ID', state: 'Idaho' },
  { abbrev: 'US_IL', state: 'Illinois' },
  { abbrev: 'US_IN', state: 'Indiana' },
  { abbrev: 'US_IA', state: 'Iowa' },
  { abbrev: 'US_KS', state: 'Kansas' },
  { abbrev: 'US_KY', state: 'Kentucky' },
  { abbrev: 'US_LA', state: 'Louisiana' },
  { abbrev: 'US_ME', state: 'Maine' },
  { abbrev: 'US_MD', state: 'Maryland' },
  { abbrev: 'US_MA', state: 'Massachusetts' },
  { abbrev: 'US_MI', state: 'Michigan' },
  { abbrev: 'US_MN', state: 'Minnesota' },
  { abbrev: 'US_MS', state: 'Mississippi' },
  { abbrev: 'US_MO', state: 'Missouri' },
  { abbrev: 'US_MT', state: 'Montana' },
  { abbrev: 'US_NE', state: 'Nebraska' },
  { abbrev: 'US_NV', state: 'Nevada' },
  { abbrev: 'US_NH', state: 'New Hampshire' },
  { abbrev: 'US_NJ', state: 'New Jersey' },
  { abbrev: 'US_NM', state: 'New Mexico' },
  { abbrev: 'US_NY', state: 'New York' },
  { abbrev: 'US_NC', state: 'North Carolina' },
  { abbrev: 'US_ND', state: 'North Dakota' },
  { abbrev: 'US_MP', state: 'Northern Mariana Islands' },
  { abbrev: 'US_OH', state: 'Ohio' },
  { abbrev: 'US_OK', state: 'Oklahoma' },
  { abbrev: 'US_OR', state: 'Oregon' },
  { abbrev: 'US_PA', state: 'Pennsylvania' },
  { abbrev: 'US_PR', state: 'Puerto Rico' },
  { abbrev: 'US_RI', state: 'Rhode Island' },
  { abbrev: 'US_SC', state: 'South Carolina' },
  { abbrev: 'US_SD', state: 'South Dakota' },
  { abbrev: 'US_TN', state: 'Tennessee' },
  { abbrev: 'US_TX', state: 'Texas' },
  { abbrev: 'US_UM', state: 'U.S. Minor Outlying Islands' },
  { abbrev: 'US_UT', state: 'Utah' },
  { abbrev: 'US_VT', state: 'Vermont' },
  { abbrev: 'US_VA', state: 'Virginia' },
  { abbrev: 'US_WA', state: 'Washington' },
  { abbrev: 'US_WV', state: 'West Virginia' },
  { abbrev: 'US_WI', state: 'Wisconsin' },
  { abbrev: 'US_WY', state: 'Wyoming' },
  { abbrev: 'CA_AB', state: 'Alberta' },
  { abbrev: 'CA_BC', state: 'British Columbia' },
  { abbrev: 'CA_MB', state: 'Manitoba' },
  { abbrev: 'CA_NB', state: 'New Brunswick' },
  { abbrev: 'CA_NL', state: 'Newfoundland and Labrador' },
  { abbrev: 'CA_NT', state: 'Northwest Territories' },
  { abbrev: 'CA_NS', state: 'Nova Scotia' },
  { abbrev: 'CA_NU', state: 'Nunavut' },
  { abbrev: 'CA_ON', state: 'Ontario' },
  { abbrev: 'CA_PE', state: 'Prince Edward Island' },
  { abbrev: 'CA_QC', state: 'Quebec' },
  { abbrev: 'CA_SK', state: 'Saskatchewan' },
  { abbrev: 'CA_YT', state: 'Yukon' },
  { abbrev: 'CN_HK', state: 'Hong Kong' },
  { abbrev: 'CN_MO', state: 'Macau' },
  { abbrev: 'CN_TW', state: 'Taiwan' },
];

const withStates = new Set(['US', 'CA', 'CN']);

/** The regions of a country, by their own codes; none for a country whose addresses name none. */
export function getStatesByCountry(country: string): StateRow[] {
  if (!withStates.has(country)) return [];
  const prefix = `${country}_`;
  return STATES.filter(({ abbrev }) => abbrev.startsWith(prefix)).map(({ abbrev, state }) => ({
    abbrev: abbrev.slice(prefix.length),
    state,
  }));
}
