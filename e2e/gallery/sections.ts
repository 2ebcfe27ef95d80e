import type { ComponentType } from 'react';

import { Buttons } from './sections/Buttons';
import { Cards } from './sections/Cards';
import { Carousels } from './sections/Carousels';
import { Choices } from './sections/Choices';
import { Confirmations } from './sections/Confirmations';
import { Containers } from './sections/Containers';
import { Fields } from './sections/Fields';
import { Footers } from './sections/Footers';
import { Forms } from './sections/Forms';
import { HotelCards } from './sections/HotelCards';
import { Images } from './sections/Images';
import { Loading } from './sections/Loading';
import { Notices } from './sections/Notices';
import { Payment } from './sections/Payment';
import { Prices } from './sections/Prices';
import { Rates } from './sections/Rates';
import { Sheets } from './sections/Sheets';
import { Texts } from './sections/Texts';
import { WebPages } from './sections/WebPages';

/** One file for each family of components: add yours here. */
export const sections: { name: string; Section: ComponentType }[] = [
  { name: 'Texts', Section: Texts },
  { name: 'Buttons', Section: Buttons },
  { name: 'Loading', Section: Loading },
  { name: 'Images', Section: Images },
  { name: 'Cards', Section: Cards },
  { name: 'HotelCards', Section: HotelCards },
  { name: 'Rates', Section: Rates },
  { name: 'Prices', Section: Prices },
  { name: 'Confirmations', Section: Confirmations },
  { name: 'Carousels', Section: Carousels },
  { name: 'Notices', Section: Notices },
  { name: 'Sheets', Section: Sheets },
  { name: 'Fields', Section: Fields },
  { name: 'Choices', Section: Choices },
  { name: 'Forms', Section: Forms },
  { name: 'Footers', Section: Footers },
  { name: 'Containers', Section: Containers },
  { name: 'Payment', Section: Payment },
  { name: 'WebPages', Section: WebPages },
];
