/** Hotels found by their ids. As in the live catalogue's test data, a page needn't be its hotel's. */
export const hotelCollectionDocument = {
  data: {
    searchProperties: {
      properties: [
        {
          propertyId: '04963',
          name: 'Skerrow by Zandoro Orlando Convention Center',
          uniqueUrl: 'tavrel-inn/orlando-united-states/tavrel-inn-monterey-bay/overview',
        },
        {
          propertyId: '15712',
          name: 'Mardrel Test Property #104',
          uniqueUrl: 'mardrel/orlando-united-states/mardrel-frankfurt-airport/overview',
        },
        {
          propertyId: '50682',
          name: 'Mardrel Dallas',
          uniqueUrl: 'belcora/dallas-united-states/belcora-yalova/overview',
        },
        {
          propertyId: '51485',
          name: 'KORV Orlando',
          uniqueUrl: 'korv/orlando-united-states/korv-orlando/overview',
        },
      ],
    },
  },
};
