/**
 * The bare success answer, with no further data about the account.
 */
export const mockSuccessResponse = { success: true };
