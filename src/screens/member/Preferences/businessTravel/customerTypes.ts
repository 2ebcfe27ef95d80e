/** What members do with the company on business, in the order offered, each with the words that the company keeps. */
const storedTexts: Readonly<Record<string, string>> = {
  groupMeetingPlanner: 'Group & Meeting Planner',
  smallMidsizeBusiness: 'Small or Midsize Business',
  travelAdvisor: 'Travel Advisor',
  travelBuyerManager: 'Travel Buyer/Manager',
  businessAndLeisure: 'Business and Leisure',
};

export const customerTypes = Object.keys(storedTexts);

/** Words that this app doesn't know stand for themselves, here and when they are stored. */
export const parseCustomerType = (text: string): string =>
  customerTypes.find((type) => storedTexts[type] === text) ?? text;

export const toStoredText = (customerType: string): string => storedTexts[customerType] ?? customerType;
