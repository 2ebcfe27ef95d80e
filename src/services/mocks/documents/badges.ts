/*
 * A canned list of seven badges for hotels, two of them headline badges and five image badges.
 * Headline badges have an icon name and no image, image badges have an image. The addresses of
 * pictures come from two helpers or are written out, and the long filler text is shared by three
 * samples.
 */
import type { Badge } from '@/content/fetchers/properties';
import { getServicePicture } from '@/content/images/getServicePicture';
import { settings } from '@/platform/settings/settings';

const latin =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna ' +
  'aliqua. Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi ut aliquip ex ea commodo consequat. ' +
  'Duis aute irure dolor in reprehenderit in voluptate.';

/**
 * Adds a query to the service's address that asks for a PNG 768 wide; %2C in it is an encoded
 * comma and has to stay so.
 */
const getBadgePicture = (name: string) =>
  `${getServicePicture(name)}?fmt=png-alpha&wid=768&op_usm=3%2C0.3&fit=constrain&resMode=bisharp&bfc=on&network=on`;

/**
 * Gives a path without a host, so whoever shows the picture has to put one in front.
 */
const getMediaPicture = (asset: string, file: string) =>
  `/adobe/dynamicmedia/deliver/dm-aid--${asset}/${file}?preferwebp=true&width=768`;

/**
 * Every badge has priority 2, so sorting by priority leaves them in the order written here. Links
 * come in several forms: null, a bare '#', a full host from the settings, and '#badge-' followed
 * by the badge's own id, as in '#badge-GATHRA'. The first description has line breaks and fills
 * four rows. The last badge is an image badge that names an icon as well, so the type and not the
 * icon tells the two kinds apart.
 */
export const badgesDocument: Badge[] = [
  {
    badgeId: 'sample-headline-2',
    title: 'Sample Headline 2',
    description: 'A sample\nof a text\nwith four\nrows',
    type: 'headline-badge',
    iconName: 'star',
    link: '#',
    priority: 2,
    image: null,
  },
  {
    badgeId: 'sample-1',
    title: 'Sample Badge 1 HB - EN-US',
    description: latin,
    type: 'image-badge',
    iconName: null,
    link: null,
    priority: 2,
    image: getBadgePicture('tavrel-inn'),
  },
  {
    badgeId: 'h-sample-1',
    title: 'Headline Sample 1',
    description: latin,
    type: 'headline-badge',
    iconName: 'star',
    link: settings.webHosts.prod,
    priority: 2,
    image: null,
  },
  {
    badgeId: 'sample-2',
    title: 'Sample Badge 2 IB - EN-US',
    description: latin,
    type: 'image-badge',
    iconName: null,
    link: null,
    priority: 2,
    image: getBadgePicture('vernosa'),
  },
  {
    badgeId: 'GATHRA',
    title: 'Gathra Meetings',
    description:
      'Hotels of this program have rooms for meetings of every size, somebody who plans them with you, and points for each event.',
    type: 'image-badge',
    iconName: null,
    link: '#badge-GATHRA',
    priority: 2,
    image: '/content/dam/zandoro/-images---test/badges/gathra badge.svg',
  },
  {
    badgeId: 'ZDGREEN',
    title: 'Zandoro green',
    description:
      'Hotels of this program save energy and water, and throw away less, in five steps that anybody can look up on their pages.',
    type: 'image-badge',
    iconName: null,
    link: '#badge-ZDGREEN',
    priority: 2,
    image: getMediaPicture('3f0a9d52-7c41-4e86-b1d5-20c8e6f4a917', 'zandoro-green-badges-core-sept19.jpg'),
  },
  {
    badgeId: 'TATRVC',
    title: 'Trip advisor',
    description:
      'Hotels with this award have had outstanding reviews from travelers for at least twelve months, and are among the best of all that are listed there.',
    type: 'image-badge',
    iconName: 'star',
    link: '#badge-TATRVC',
    priority: 2,
    image: getMediaPicture('a84e1b36-52fd-4c07-9e3a-6d7b0f9512c8', 'trip-advisor-award.png'),
  },
];
