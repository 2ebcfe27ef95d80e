/*
 * Shows the sticky footer of a booking screen once for each entry in a table of names and props.
 * The table holds what differs between the cases, and the component adds the same button to each
 * of them, so a new case needs just a new entry.
 */
import { StyleSheet } from 'react-native';

import { StickyFooter, type StickyFooterProps } from '@/components/StickyFooter/StickyFooter';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';

import { State } from '../State';

const ignore = () => undefined;

/**
 * The action button is left out of the type because Footers supplies it. Names serve as React keys
 * and must differ. The "No price" case omits price altogether rather than passing 0, and "Loading"
 * has neither price nor currency.
 */
const states: [name: string, props: Omit<StickyFooterProps, 'actionButton'>][] = [
  ['Price', { variant: 'defaultWithPrice', price: 1234.5, currencyCode: 'USD' }],
  [
    'Price with everything',
    { variant: 'defaultWithPrice', price: 129, currencyCode: 'EUR', priceDisplayType: 'CMA', totalForStay: 387 },
  ],
  ['No price', { variant: 'defaultWithPrice', currencyCode: 'USD' }],
  ['Points', { variant: 'defaultWithPoints', priceInPoints: '15,000', priceDisplayType: 'TPD' }],
  ['No room left', { variant: 'unavailableProperty', onPriceCalendarPress: ignore }],
  ['Loading', { variant: 'defaultWithPrice', isRateLoading: true }],
];

export function Footers() {
  // Returns a bare array, hence the key on each block.
  return states.map(([name, props]) => (
    <State key={name} name={name} style={styles.wide}>
      <StickyFooter {...props} actionButton={<ZANDButton label="Select Room" onPress={ignore} />} />
    </State>
  ));
}

// From edge to edge, as on a screen.
const styles = StyleSheet.create({ wide: { marginHorizontal: -theme.spacing.base } });
