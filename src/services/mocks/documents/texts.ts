const earning = 'You earn 10 points for each dollar of a qualified stay, or 1,000 points if that is more.';

export const perksDocument = {
  data: {
    perksList: {
      items: [
        {
          icon: { path: '/content/dam/demo/icons/vehicle.png' },
          title: 'How to earn',
          description: { html: `<p>${earning}xx</p>` },
        },
        {
          icon: { path: '/content/dam/demo/icons/star.png' },
          title: 'How to earn.',
          description: { html: `<p>${earning}</p>` },
        },
      ],
    },
  },
};

export const legalCopyDocument = {
  data: {
    legalCopy: {
      items: [
        {
          _tags: ['zor:app-placement/booking/booking-consent-legal'],
          title: { html: 'Sample text' },
          subTitle: { html: 'Sample SubTitle' },
          description: { html: 'Sample Description' },
        },
      ],
    },
  },
};

export const labelsDocument = {
  'label-1': 'Value 1',
  'label-2': 'Value 2',
  'level-1': {
    'label-1-1': 'Value 3',
    'label-1-2': 'Value 4',
    'level-2': { 'label-2-1': 'Value 3', 'label-2-2': 'Value 4' },
  },
};
