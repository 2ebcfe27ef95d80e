import { asRecords } from '@/content/records';
import type { ContentFragment, ContentFragmentOffer } from '@/services/contentFragments';

import { richText } from '../parts';

type Words = readonly [english: string, german: string];

interface Fragment {
  /** The first whose placeholders all have a value is told. */
  texts: readonly Words[];
  title?: Words;
  link?: Words;
  url: string;
  icon?: string;
}

/** Short copy for places of the app, by the last name of the place's path. */
const fragments: Readonly<Record<string, Fragment>> = {
  'member-card': {
    texts: [
      ['Nights to {{nextLevel}}: {{nightsToNextLevel}}', 'Nächte bis {{nextLevel}}: {{nightsToNextLevel}}'],
      ['Thank you for staying with us, {{firstName}}.', 'Danke, dass Sie bei uns wohnen, {{firstName}}.'],
    ],
    url: 'https://www.zandoro.example/zandoro-rewards/deals',
    icon: 'bed',
  },
  'content-card-1': {
    title: ['Save up to 30% on Car Rentals', 'Bis zu 30 % Rabatt auf Mietwagen'],
    texts: [['Earn points on the way.', 'Und unterwegs Punkte sammeln.']],
    link: ['Find a Car', 'Mietwagen finden'],
    url: 'https://www.zandoro.example/car-rentals',
  },
  'content-card-2': {
    title: ['Nights by the Sea', 'Nächte am Meer'],
    texts: [['Our resorts, from the beach to the hills.', 'Unsere Resorts, vom Strand bis in die Berge.']],
    link: ['See Resorts', 'Resorts ansehen'],
    url: 'https://www.zandoro.example/zandoro-rewards/our-brands',
  },
};

const PLACEHOLDER = /\{\{(\w+)\}\}/g;

const describeFragment = (
  { title, texts, link, url, icon }: Fragment,
  values: Readonly<Record<string, string>>,
  isGerman: boolean,
): ContentFragment => {
  const choose = ([english, german]: Words) => (isGerman ? german : english);
  const isFilled = (text: string) => [...text.matchAll(PLACEHOLDER)].every(([, name = '']) => values[name]);
  const text = texts.map(choose).find(isFilled) ?? '';
  return {
    text: richText(text.replace(PLACEHOLDER, (_, name: string) => values[name] ?? '')),
    ctaurl: url,
    ...(icon && { icon }),
    ...(title && { title: choose(title) }),
    ...(link && { buttontext: choose(link), buttonurl: url }),
  };
};

/** Each fragment comes back under the name that its caller chose; one that nobody has written is left out. */
export function resolveFragments(offers: unknown, isGerman: boolean) {
  const answer: Record<string, ContentFragment> = {};
  for (const { offerDetails, placeholderData = {} } of asRecords<ContentFragmentOffer>(offers)) {
    const fragment = fragments[offerDetails.contentFragmentLocation.split('/').at(-1) ?? ''];
    if (fragment) answer[offerDetails.componentId] = describeFragment(fragment, placeholderData, isGerman);
  }
  return answer;
}
