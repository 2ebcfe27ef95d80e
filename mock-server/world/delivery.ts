import { findHotel, type Hotel } from './hotels';

/** What only the restaurant can read. It holds signs that an address must escape. */
export const sealDeliveryAddress = ({ code }: Hotel): string => Buffer.from(`~~~${code}`).toString('base64');

export const openDeliveryAddress = (sealed: string): Hotel | undefined =>
  findHotel(Buffer.from(sealed, 'base64').toString().replace('~~~', ''));
