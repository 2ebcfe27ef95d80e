/**
 * The yearly subscription amount, as a number in a list of one.
 */
export const mockZrCorviaSubscriptionAmount = {
  data: { zrCorviaAnnualSubscriptionAmountList: { items: [{ subscriptionAmount: 95 }] } },
};
