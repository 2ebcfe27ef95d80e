/**
 * A member search that found one member, whose emails and phones are lists.
 */
export const mockSuccessResponse = {
  data: [
    {
      firstName: 'Sample',
      memberIdentifier: '1234567890',
      accountStatusCode: 'A',
      emails: [{ email: 'member@guests.example' }],
      phones: [{ phoneNumber: '+12125550150' }],
    },
  ],
};
