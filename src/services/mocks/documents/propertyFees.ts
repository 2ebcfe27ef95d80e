/** The fee notice of one hotel. */
export const propertyFeesDocument = [
  {
    resortFeeToken:
      'The hotel charges a daily parking fee of USD 25.00, which will only appear on your final bill at check-out.',
  },
];
