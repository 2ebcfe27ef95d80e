/**
 * Answers a successful enrollment with the new account's number and id.
 */
export const mockSuccessResponse = {
  success: true,
  message: 'Mock enrollment completed successfully.',
  accountNumber: '1234567890',
  oktaId: '53rijobhqsucoab2560921',
};
