import amex from '@/assets/cards/amex.png';
import dinersclub from '@/assets/cards/dinersclub.png';
import discover from '@/assets/cards/discover.png';
import elo from '@/assets/cards/elo.png';
import jcb from '@/assets/cards/jcb.png';
import maestro from '@/assets/cards/maestro.png';
import mastercard from '@/assets/cards/mastercard.png';
import unionpay from '@/assets/cards/unionpay.png';
import visa from '@/assets/cards/visa.png';
import zandororewards from '@/assets/cards/zandororewards.png';
import zr from '@/assets/cards/zr.png';

/** The picture of a card by the wallet's name of its issuer. Not every accepted card has one, and the other way round. */
export const cardList: Readonly<Record<string, number>> = {
  amex,
  dinersclub,
  discover,
  elo,
  jcb,
  maestro,
  mastercard,
  unionpay,
  visa,
  zr,
  zandororewards,
};
